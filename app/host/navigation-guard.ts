/** Whether a page may go to an address itself; every other address belongs to the system browser. */
export function staysInside(target: string, current: string, ownOrigins: readonly string[]): boolean {
  if (target === current) return true;
  const goal = parseOrigin(target);
  return goal !== undefined && ownOrigins.some((own) => parseOrigin(own) === goal);
}

/** Scheme, host and port, without regard to case. */
function parseOrigin(address: string): string | undefined {
  if (!URL.canParse(address)) return undefined;
  const { protocol, host } = new URL(address);
  return host ? `${protocol}//${host.toLowerCase()}` : undefined;
}
