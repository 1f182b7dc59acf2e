/** A count with a comma between each three digits: "1,234,567". What is no number counts as none. */
export function formatNumber(value: number | null | undefined): string {
  return (value || 0).toLocaleString('en-US');
}
