import type { PropsWithChildren } from 'react';
import type { ZudColorKey } from '@/core';
import { ZudCardBase } from '@/ui/cards/ZudCardBase';

/** A card that fills its cell of a grid. */
export function ZudTile({ children, backgroundColor }: PropsWithChildren<{ backgroundColor?: ZudColorKey }>) {
  return (
    <ZudCardBase backgroundColor={backgroundColor} style={{ flex: 1, alignItems: 'center' }}>
      {children}
    </ZudCardBase>
  );
}
