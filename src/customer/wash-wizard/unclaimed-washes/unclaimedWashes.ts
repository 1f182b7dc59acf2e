import { SimpleStoreService } from '@/core';
import type { RedemptionRequest } from '@/features/wash-checkout/useCheckoutApi';

/** A wash whose payment was begun on this device, as it is to be asked for. */
export interface UnclaimedWash {
  invoiceId: string;
  /** The user with the account that has bought it. */
  owner: string;
  /** In milliseconds since the epoch. */
  begun: number;
  request: RedemptionRequest;
}

/** Outlasts the payment's screen and the app, so that whoever has paid for a wash gets it. */
export const unclaimedWashes = {
  list: async (owner?: string) => (await read()).filter(wash => wash.owner === owner),

  keep: (wash: Omit<UnclaimedWash, 'begun'>) =>
    change(washes => [...washes.filter(isOther(wash.invoiceId)), { ...wash, begun: Date.now() }]),

  forget: (invoiceId: string) => change(washes => washes.filter(isOther(invoiceId))),
};

const KEY = 'UNCLAIMED_WASHES';

/** By then support has taken care of it. */
const LONGEST_WAIT_MS = 7 * 24 * 60 * 60 * 1000;

async function read() {
  const washes = (await SimpleStoreService.getObjectAsync(KEY)) as UnclaimedWash[] | undefined;
  return (washes ?? []).filter(({ begun }) => Date.now() - begun < LONGEST_WAIT_MS);
}

let lastChange = Promise.resolve();

/** One after the other, or one would undo the other. */
function change(apply: (washes: UnclaimedWash[]) => UnclaimedWash[]) {
  lastChange = lastChange.then(async () => SimpleStoreService.setObjectAsync(KEY, apply(await read())));
  return lastChange;
}

const isOther = (invoiceId: string) => (wash: UnclaimedWash) => wash.invoiceId !== invoiceId;
