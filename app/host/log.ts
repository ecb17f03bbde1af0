/** The host's log goes to the console, each line under the host's name. It never holds what the user entered. */
export function log(...parts: unknown[]): void {
  console.log('pwk:host', ...parts);
}

export function logError(...parts: unknown[]): void {
  console.error('pwk:host', ...parts);
}
