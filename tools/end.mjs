/** Ends a tool with one sentence that says what to do. */
export function end(sentence) {
  console.error(sentence);
  process.exit(1);
}
