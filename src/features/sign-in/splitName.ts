/** The last word is the last name; a single word is a first name. */
export function splitName(name = '') {
  const [, firstName = name, lastName = ''] = /^(.*\S)\s+(\S+)$/.exec(name.trim()) ?? [];
  return { firstName, lastName };
}

/** The way back. */
export const joinNames = (firstName: string, lastName: string) => `${firstName} ${lastName}`.replace(/\s+/g, ' ');
