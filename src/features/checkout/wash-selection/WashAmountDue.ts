import type { Invoice } from '@/common';

/** What the server asks for a wash before it sells it. */
export interface WashAmountDue {
  washTypeAmountDue?: AmountDue | null;
  interiorWashTypeAmountDue?: AmountDue | null;
  detailWashTypeAmountDue?: AmountDue | null;
  /** The draft on which the purchase is paid. */
  invoice?: Invoice | null;
}

/** In cents. A total of 0 for a wash that has a price marks one that the customer's plan includes. */
interface AmountDue {
  total: number;
  discount: number;
}
