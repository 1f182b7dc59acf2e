import type { ComponentProps } from 'react';
import { ZudStickyNote } from '@/ui';

type RealTimeOfferBadgeProps = Pick<
  ComponentProps<typeof ZudStickyNote>,
  'onPress' | 'disabled' | 'loading' | 'positionConfig'
>;

/** Leads to the offer of the selected session. */
export function RealTimeOfferBadge({ disabled = false, loading = false, ...note }: RealTimeOfferBadgeProps) {
  return (
    <ZudStickyNote
      text="Real Time Offer"
      icon="lightning-bolt"
      colorType="warning"
      shade="medium"
      disabled={disabled || loading}
      loading={loading}
      {...note}
    />
  );
}
