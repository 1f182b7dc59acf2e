/** The given names as one, or the fallback when there is none. */
export function formatDisplayNameFromFirstLast(
  first: string | null | undefined,
  last: string | null | undefined,
  fallback: string,
): string {
  return [first, last].flatMap(name => name?.trim() || []).join(' ') || fallback;
}

/** A customer's name as session cards show it, with room and privacy in mind: "Jane Maria Doe" is "Jane D.". */
export function formatTunnelSessionUserName(fullName: string): string {
  const [first = '', ...others] = fullName.trim().split(/\s+/);
  const [initial] = others.at(-1) ?? '';
  return initial ? `${first} ${initial.toUpperCase()}.` : first;
}
