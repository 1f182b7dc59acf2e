/** Reads a flag as build pipelines write it. */
export function toBoolean(flag: string) {
  return flag.trim().toLowerCase() === 'true';
}
