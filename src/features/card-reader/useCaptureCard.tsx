import { use } from 'react';
import { useUserImpersonation } from '@/core';
import { BottomSheetContext } from '@/ui';
import { CheckoutBottomSheet } from './CheckoutBottomSheet';

/** How staff add the card of the customer whom they act for. Customers use the payment sheet. */
export function useCaptureCard() {
  const { impersonatingUserId } = useUserImpersonation();
  const { setContentAndOpenModal } = use(BottomSheetContext);
  return impersonatingUserId ? () => setContentAndOpenModal(<CheckoutBottomSheet />) : undefined;
}
