/** Whether an invoice has lain open so long that prices, discounts and the customer's credits may be others by now. */
export const isOutdated = (madeAt: number) => Date.now() - madeAt > LONGEST_CHECKOUT_MS;

const LONGEST_CHECKOUT_MS = 2 * 60 * 60 * 1000;
