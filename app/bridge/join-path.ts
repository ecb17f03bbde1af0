/** Joins pieces with the system's separator and normalises the result. */
export function joinPath(separator: string, pieces: readonly string[]): string {
  const windows = separator === '\\';
  const joined = pieces.filter((piece) => piece !== '').join(separator);
  const path = windows ? joined.replaceAll('/', separator) : joined;
  const root = (windows ? /^(\\\\[^\\]+\\[^\\]+\\?|[a-z]:\\?|\\)/i : /^\//).exec(path)?.[0] ?? '';
  const names: string[] = [];
  for (const name of path.slice(root.length).split(separator)) {
    if (name === '' || name === '.') continue;
    if (name !== '..') names.push(name);
    else if (names.length > 0 && names.at(-1) !== '..') names.pop();
    else if (!root) names.push(name);
  }
  return root + names.join(separator) || '.';
}
