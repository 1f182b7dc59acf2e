import type { PropsWithChildren } from 'react';
import { usePromotionSale } from '@/attendant/prepaid-promotions/sale/usePromotionSale';
import { EPrepaidPromotionType } from '@/common';
import { selectWashTypes } from '@/features/prepaid-promotions/offeredSelections';
import { isWashPromotion, type WashPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import {
  type PrepaidWashType,
  type SelectionItem,
  usePrepaidPromotionContext,
} from '@/features/prepaid-promotions/PrepaidPromotionContext';
import { type CardAllocation, WashBooksContextProviderAttendantApp } from './WashBooksContextAttendantApp';

/** Holds what staff choose while they sell wash books. */
export function WashBooksProviderAttendantApp({ children }: PropsWithChildren) {
  const { washTypes } = usePrepaidPromotionContext();
  const { choice, parts, change, ...sale } = usePromotionSale<
    WashPromotion,
    SelectionItem<PrepaidWashType>,
    CardAllocation
  >(EPrepaidPromotionType.Wash, isWashPromotion);
  const offered = sale.selectedPromotion && selectWashTypes(washTypes, sale.selectedPromotion);

  return (
    <WashBooksContextProviderAttendantApp
      value={{
        ...sale,
        washTypes: offered,
        // Where there is nothing to choose, it is chosen.
        selectedWash: choice ?? (offered?.length === 1 ? (offered[0] ?? null) : null),
        allocations: parts,
        setSelectedWash: washType => change({ choice: washType }),
        setSelectedQuantity: selectedQuantity => change({ selectedQuantity }),
        setAllocations: allocations => change({ parts: allocations }),
      }}
    >
      {children}
    </WashBooksContextProviderAttendantApp>
  );
}
