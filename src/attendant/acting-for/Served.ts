/** The customer whom staff ask to serve. Without an account it is the one that the server takes as theirs. */
export interface ServedCustomer {
  userId: string;
  accountId?: string;
}

/** Everything of the people at the lane that may not outlive them. It changes as a whole. */
export interface Served {
  /** Missing while the app acts for nobody. */
  customer?: ServedCustomer;
  vehicleId?: number | null;
  /** The car's visit to the lanes. */
  sessionId?: string;
  /** Counts the sales. What the steps of a sale have gathered goes with it. */
  sale: number;
  /** Counts the accounts within the sales: cards, plans and invoices belong to one. */
  account: number;
}

export interface ServeOptions {
  /** The customer's car. Left out, the present one stays, if it is theirs. */
  vehicleId?: number | null;
  /** `null` for a car that isn't at the lanes. Without it the selected session stays. */
  sessionId?: string | null;
  /** What was chosen stays chosen: a guest gets an account, or the same customer takes another one. */
  goesOn?: boolean;
}

export const NOBODY: Served = { sale: 0, account: 0 };

export function serveNext(served: Served, customer: ServedCustomer | undefined, options: ServeOptions = {}): Served {
  const sameAccount = isSameCustomer(served.customer, customer);
  const { vehicleId = sameAccount ? served.vehicleId : null, sessionId = served.sessionId, goesOn = false } = options;

  return {
    customer: sameAccount ? served.customer : customer,
    vehicleId: customer && vehicleId,
    sessionId: sessionId ?? undefined,
    sale: served.sale + (goesOn ? 0 : 1),
    account: served.account + (goesOn && sameAccount ? 0 : 1),
  };
}

export function isSameCustomer(one?: ServedCustomer, other?: ServedCustomer) {
  return one?.userId === other?.userId && one?.accountId === other?.accountId;
}
