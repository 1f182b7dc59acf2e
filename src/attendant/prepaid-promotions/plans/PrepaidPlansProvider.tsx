import type { PropsWithChildren } from 'react';
import { usePromotionSale } from '@/attendant/prepaid-promotions/sale/usePromotionSale';
import { EPrepaidPromotionType } from '@/common';
import { selectPlans } from '@/features/prepaid-promotions/offeredSelections';
import { isPlanPromotion, type PlanPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import { usePrepaidPromotionContext } from '@/features/prepaid-promotions/PrepaidPromotionContext';
import type { PrepaidPromotionRecipient } from '@/features/prepaid-promotions/PrepaidPromotionRecipient';
import type { Product } from '@/features/products/Product';
import { PrepaidPlansContextProvider } from './PrepaidPlansContext';

/** Holds what staff choose while they sell prepaid plans. */
export function PrepaidPlansProvider({ children }: PropsWithChildren) {
  const { plans } = usePrepaidPromotionContext();
  const { choice, parts, change, ...sale } = usePromotionSale<PlanPromotion, Product, PrepaidPromotionRecipient>(
    EPrepaidPromotionType.Plan,
    isPlanPromotion,
  );

  return (
    <PrepaidPlansContextProvider
      value={{
        ...sale,
        plans: sale.selectedPromotion && selectPlans(plans, sale.selectedPromotion),
        selectedPlan: choice,
        recipients: parts,
        setSelectedPlan: plan => change({ choice: plan }),
        setSelectedQuantity: selectedQuantity => change({ selectedQuantity, parts: [] }),
        setRecipients: recipients => change({ parts: recipients }),
      }}
    >
      {children}
    </PrepaidPlansContextProvider>
  );
}
