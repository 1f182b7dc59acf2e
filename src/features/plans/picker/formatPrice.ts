/** Dollars with their cents: "25.00". The "$" is the caller's. */
export function formatPrice(dollars: number): string {
  return Number(dollars).toFixed(2);
}
