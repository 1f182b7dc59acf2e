import { SUBSCRIPTION_METADATA_KEYS } from '@/common/unconfirmed';
import type { StripeMetadata } from './StripeMetadata';
import { stringToNumber } from './stringToNumber';

/** What the platform has noted on a membership. */
export interface SubscriptionMetadata {
  /** A fixed membership price. */
  coupon?: {
    /** In cents; 0 is a price too. */
    fixedPrice: number;
    expiration: { forever: boolean; expirationDate?: Date };
  };
  /** The membership ends by itself on this date. */
  autoCancel: { cancelDate?: Date };
  /** A pause that has been arranged, and when it starts. */
  pause?: { effectiveDate: Date };
}

export const SubscriptionMetadata = {
  parse(metadata: StripeMetadata | null | undefined): SubscriptionMetadata {
    const read = (key: keyof typeof SUBSCRIPTION_METADATA_KEYS) => metadata?.[SUBSCRIPTION_METADATA_KEYS[key]];
    const fixedPrice = stringToNumber(read('fixedPrice'));
    const effectiveDate = toDate(read('pauseEffectiveDate'));

    return {
      coupon:
        fixedPrice === undefined
          ? undefined
          : {
              fixedPrice,
              expiration: {
                forever: read('fixedPriceForever') === 'true',
                expirationDate: toDate(read('fixedPriceExpirationDate')),
              },
            },
      autoCancel: { cancelDate: toDate(read('cancelDate')) },
      pause: effectiveDate && { effectiveDate },
    };
  },
};

export const PauseMetadata = {
  parse: (metadata: StripeMetadata | null | undefined): { effectiveDate?: Date } =>
    SubscriptionMetadata.parse(metadata).pause ?? {},
};

export const AutoCancelMetadata = {
  parse: (metadata: StripeMetadata | null | undefined): { cancelDate?: Date } =>
    SubscriptionMetadata.parse(metadata).autoCancel,
};

function toDate(secondsText: string | undefined) {
  const seconds = stringToNumber(secondsText);
  return seconds === undefined ? undefined : new Date(seconds * 1000);
}
