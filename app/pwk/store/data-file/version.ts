export interface Version {
  major: number;
  minor: number;
  patch: number;
}

/** Reads the last three dot-separated numbers: "build-2.10.3" is 2, 10, 3. */
export function parseVersion(text: string): Version | null {
  const numbers = /(\d+)\.(\d+)\.(\d+)$/.exec(text);
  return numbers && { major: Number(numbers[1]), minor: Number(numbers[2]), patch: Number(numbers[3]) };
}

export function versionCompare(left: string, right: string): -1 | 0 | 1 {
  const a = parseVersion(left);
  const b = parseVersion(right);
  if (!a || !b) {
    throw new Error(
      `Internal Error: in versionCompare, both leftVersion (given = ${left}) and rightVersion (given = ${right}) should be proper version strings`,
    );
  }
  const difference = a.major - b.major || a.minor - b.minor || a.patch - b.patch;
  return difference < 0 ? -1 : difference > 0 ? 1 : 0;
}
