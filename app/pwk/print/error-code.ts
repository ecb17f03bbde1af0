/**
 * What was thrown, as a code that a couple can read out to the support: its lines joined, decoded from base64 and
 * reversed, it says what happened.
 */
export function formatErrorCode(thrown: unknown): string {
  const { msg, stack } = Object(thrown) as { msg?: unknown; stack?: unknown };
  const text = [thrown, msg, stack]
    .filter((line, index) => index === 0 || line)
    .map((line) => `${String(line)}\n`)
    .join('');
  const code = btoa([...toSingleBytes(text)].reverse().join(''));
  return code.match(/.{1,120}/g)!.join('\n');
}

/** Writes what does not fit into a byte as in a script: \u0142. */
function toSingleBytes(text: string): string {
  return text.replace(/[\u0100-\uffff]/g, (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`);
}
