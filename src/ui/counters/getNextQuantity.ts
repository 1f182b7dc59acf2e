import type { ZudCounterLayoutProps } from './ZudCounterLayoutProps';

type Bounds = Pick<ZudCounterLayoutProps, 'quantity' | 'minQuantity' | 'maxQuantity'>;

/** The quantity after a step, or nothing when the step would pass the bound that it goes toward. */
export function getNextQuantity(
  { quantity, minQuantity = 0, maxQuantity = Number.POSITIVE_INFINITY }: Bounds,
  step: number,
) {
  const next = (quantity ?? 0) + step;
  const passesBound = step < 0 ? next < minQuantity : next > maxQuantity;
  // A quantity that is out of bounds already comes back into them.
  return passesBound ? undefined : Math.min(Math.max(next, minQuantity), maxQuantity);
}
