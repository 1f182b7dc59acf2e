/**
 * Whether a build such as "1.4.2" is at least the minimum. A text without three whole numbers is "unreadable", be it the
 * build's or the server's; nobody knows then whether the two fit together.
 */
export function compareBuilds(build: string, minimum: string): 'current' | 'outdated' | 'unreadable' {
  const [own, lowest] = [parseBuild(build), parseBuild(minimum)];
  if (!own || !lowest) return 'unreadable';

  const difference = own.major - lowest.major || own.minor - lowest.minor || own.bug - lowest.bug;
  return difference >= 0 ? 'current' : 'outdated';
}

export function parseBuild(text: string) {
  const [major, minor, bug] = text.split('.').map(Number);
  return isWhole(major) && isWhole(minor) && isWhole(bug) ? { major, minor, bug } : undefined;
}

function isWhole(part?: number): part is number {
  return Number.isInteger(part);
}
