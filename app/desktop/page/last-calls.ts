export type LastCalls = (address: string, body: string) => { status: number; text: string };

const capacity = 64 * 1024 * 1024;
const patience = 10_000;
const idle = 0;
const asked = 1;
const answered = 2;

/**
 * A page that is being left may not make blocking requests. A worker still may, so it makes them, and the page waits
 * for the answer in memory that both share.
 */
export function startLastCalls(keyHeader: string, key: string): LastCalls {
  const state = new Int32Array(new SharedArrayBuffer(16));
  const bytes = new Uint8Array(new SharedArrayBuffer(capacity));
  const source = URL.createObjectURL(new Blob([`(${makeRequests.toString()})()`]));
  const worker = new Worker(source);
  worker.postMessage({ state, bytes, keyHeader, key });
  return (address, body) => {
    // It cannot start any more while the page waits.
    if (!Atomics.load(state, 3)) throw new Error('the page is left before it has started');
    const request = new TextEncoder().encode(JSON.stringify({ address: location.origin + address, body }));
    bytes.set(request);
    state[1] = request.length;
    Atomics.store(state, 0, asked);
    Atomics.notify(state, 0);
    const end = performance.now() + patience;
    while (Atomics.load(state, 0) !== answered) {
      if (performance.now() > end) throw new Error('the host did not answer while the page was being left');
    }
    const text = new TextDecoder().decode(bytes.slice(0, state[1]));
    Atomics.store(state, 0, idle);
    return { status: state[2] ?? 0, text };
  };
}

/** Runs in the worker, from its source text: it may use nothing of this file. */
function makeRequests(): void {
  onmessage = ({ data }: MessageEvent<{ state: Int32Array; bytes: Uint8Array; keyHeader: string; key: string }>) => {
    const { state, bytes, keyHeader, key } = data;
    Atomics.store(state, 3, 1);
    for (;;) {
      // Looked at once for both: a request that comes between two looks would be slept over.
      let now = Atomics.load(state, 0);
      while (now !== 1) {
        Atomics.wait(state, 0, now);
        now = Atomics.load(state, 0);
      }
      const { address, body } = JSON.parse(new TextDecoder().decode(bytes.slice(0, state[1]))) as Record<
        string,
        string
      >;
      let status = 0;
      let text: string;
      try {
        const request = new XMLHttpRequest();
        request.open('POST', address ?? '', false);
        request.setRequestHeader(keyHeader, key);
        request.send(body);
        status = request.status;
        text = request.responseText;
      } catch (error) {
        text = String(error);
      }
      const answer = new TextEncoder().encode(text);
      bytes.set(answer);
      state[1] = answer.length;
      state[2] = status;
      Atomics.store(state, 0, 2);
    }
  };
}
