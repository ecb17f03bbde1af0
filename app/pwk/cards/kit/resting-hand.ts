const restTime = 700;

/**
 * Runs once the mouse has rested for a while: what moves sooner moves under a hand on its way to the next button. Returns
 * what calls it off.
 */
export function onceHandRests(action: () => void): () => void {
  const finish = () => {
    stop();
    action();
  };
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(finish, restTime);
  };
  const stop = () => {
    clearTimeout(timer);
    removeEventListener('pointermove', wait);
  };
  let timer = setTimeout(finish, restTime);
  addEventListener('pointermove', wait);
  return stop;
}
