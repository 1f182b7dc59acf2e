import { calculateHasJoined, EErrorId } from '@/common';
import { ApiUtility, type StripeSubscription } from '@/core';
import { PaymentUncertainError } from '@/features/checkout/paying/PaymentUncertainError';

interface CreationSteps {
  create: () => Promise<StripeSubscription>;
  /** The membership as the server knows it now. */
  find: () => Promise<StripeSubscription | null | undefined>;
}

/**
 * Where this app has bought a membership, or may have: the answer was lost, or the account on screen couldn't be loaded
 * again. There the server is asked before another one is bought.
 */
const placesTried = new Set<string>();

/** Buys a membership for a place, which is an account or one vehicle of it, and never a second one. */
export async function createSubscriptionOnce(place: string, { create, find }: CreationSteps) {
  const findJoined = async () => {
    const subscription = await find().catch(cause => Promise.reject(new PaymentUncertainError(cause)));
    return subscription && calculateHasJoined(subscription) ? subscription : undefined;
  };

  const wasTried = placesTried.has(place);
  placesTried.add(place);
  const known = wasTried ? await findJoined() : undefined;
  if (known) return known;

  return create().catch(async error => {
    const refusal = ApiUtility.isError(error) ? error.known : undefined;
    // Without the platform's own word the refusal may have come from in between.
    const isFinal = refusal && !(wasTried && refusal.id === EErrorId.VehicleAlreadySubscribed);
    if (isFinal) throw error;
    const created = await findJoined();
    if (!created) throw new PaymentUncertainError(error);
    return created;
  });
}
