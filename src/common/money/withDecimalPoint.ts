/**
 * An amount as people type it, with a point before the cents. Number pads of other regions have a comma there: "2,5" must
 * not become 25. Only one that stands between thousands, with more to follow, goes.
 */
export function withDecimalPoint(amount: string): string {
  return amount.replace(/,(?=\d{3}[,.])/g, '').replaceAll(',', '.');
}
