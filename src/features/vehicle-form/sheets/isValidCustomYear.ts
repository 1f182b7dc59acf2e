/** From the first car to the models of next year. */
export function isValidCustomYear(text: string) {
  const year = /^\s*\d+(\.\d*)?\s*$/.test(text) ? Number(text) : Number.NaN;
  return Number.isInteger(year) && year > 1886 && year < new Date().getFullYear() + 2;
}
