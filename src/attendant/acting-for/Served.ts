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
  /** Staff have named the car, or the guest car. What the app takes by itself may not be the one that is meant. */
  isVehicleChosen: boolean;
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
  /** Left out, any car counts as chosen, and none as not chosen yet. */
  isVehicleChosen?: boolean;
  /** `null` for a car that isn't at the lanes. Without it the selected session stays. */
  sessionId?: string | null;
  /** What was chosen stays chosen: a guest gets an account, or the same customer takes another one. */
  goesOn?: boolean;
}

export const NOBODY: Served = { isVehicleChosen: false, sale: 0, account: 0 };

export function serveNext(served: Served, customer: ServedCustomer | undefined, options: ServeOptions = {}): Served {
  const sameAccount = isSameCustomer(served.customer, customer);
  const { sessionId = served.sessionId, goesOn = false } = options;
  const { vehicleId = null, isVehicleChosen = !!vehicleId } =
    sameAccount && options.vehicleId === undefined ? served : options;

  return {
    customer: sameAccount ? served.customer : customer,
    vehicleId: customer && vehicleId,
    isVehicleChosen,
    sessionId: sessionId ?? undefined,
    sale: served.sale + (goesOn ? 0 : 1),
    account: served.account + (goesOn && sameAccount ? 0 : 1),
  };
}

export function isSameCustomer(one?: ServedCustomer, other?: ServedCustomer) {
  return one?.userId === other?.userId && one?.accountId === other?.accountId;
}
