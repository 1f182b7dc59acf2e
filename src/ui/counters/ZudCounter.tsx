import { ZudCounterLarge } from './ZudCounterLarge';
import type { ZudCounterLayoutProps } from './ZudCounterLayoutProps';
import { ZudCounterSmall } from './ZudCounterSmall';

export type ZudCounterProps = ZudCounterLayoutProps & { dense?: boolean };

export function ZudCounter({ dense = false, ...props }: ZudCounterProps) {
  return dense ? <ZudCounterSmall {...props} /> : <ZudCounterLarge {...props} />;
}
