import { useState } from 'react';
import { getPromoAmountOffFromStripePromo, isDraft } from '@/common';
import { TEST_IDS } from '@/core';
import { useAddAaaMembershipNumber } from '@/features/checkout/aaa/useAddAaaMembershipNumber';
import { useShowAddPromotionButtons } from '@/features/checkout/aaa/useShowAddPromotionButtons';
import { useGetAttendantPromoCodes } from '@/features/checkout/employees/useGetAttendantPromoCodes';
import { useRetailWashInvoiceContext } from '@/features/checkout/invoices/RetailWashInvoiceContext';
import type { TotalCardData } from '@/features/checkout/totals/useTotalCardData';
import { type GetWashContextValue, useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useAction } from '@/ui';
import { AddRemovePromoCodeButton } from './AddRemovePromoCodeButton';
import { PromotionCodeModal } from './PromotionCodeModal';
import { isLinkedCode } from './useLinkedPromoCode';
import { usePromoCodeEntry } from './usePromoCodeEntry';

type AddRemoveDiscountsCardProps = Pick<GetWashContextValue, 'initialPromoCode' | 'setInitialPromoCode'> & {
  /** In cents. */
  cardData: Pick<TotalCardData, 'subtotal' | 'storedWashPromotionDiscount' | 'couponAppliedDiscounts'>;
  /** While the invoice loads or changes. */
  loading: boolean;
};

/** The discount on a wash: a promo code, or what members of the motor club get. */
export function AddRemoveDiscountsCard({
  cardData: { subtotal, storedWashPromotionDiscount, couponAppliedDiscounts },
  loading,
  initialPromoCode,
  setInitialPromoCode,
}: AddRemoveDiscountsCardProps) {
  const { invoice, validatePromoCode, validatingPromoCode, appliedPromoCode, addOrRemovePromoCode } =
    useRetailWashInvoiceContext();
  const [isModalOpen, setIsModalOpen] = useState(false);
  const codeEntry = usePromoCodeEntry(useWashPromoCodes());

  const remove = useAction(async () => {
    await addOrRemovePromoCode(null);
    // Else the code of a link would be back on the next invoice.
    if (isLinkedCode(appliedPromoCode, initialPromoCode)) setInitialPromoCode(undefined);
  }, 'The promo code was not removed. Please try again.');
  const addForMember = useAction(addOrRemovePromoCode, 'The AAA discount was not applied. Please try again.');

  const { handleAddAaaMembershipNumberClick } = useAddAaaMembershipNumber({
    isWash: true,
    validatePromoCode,
    onAddMembershipNumber: (aaaMembershipNumber, _, promoCode) => addForMember.run(promoCode, aaaMembershipNumber),
  });
  const { showAddPromotionButtons } = useShowAddPromotionButtons({
    isWash: true,
    handleAddPromoCodeClick: () => setIsModalOpen(true),
    handleAddAaaMembershipNumberClick,
  });

  return (
    <>
      {/* A wash that a stored one pays in full has nothing to take off. */}
      {isDraft(invoice) && subtotal - storedWashPromotionDiscount > 0 && (
        <AddRemovePromoCodeButton
          testID={TEST_IDS.AddRemoveCouponButtons_AddRemoveCouponButton}
          soloButton
          loading={loading || validatingPromoCode}
          appliedPromoCode={appliedPromoCode}
          discounts={couponAppliedDiscounts}
          label={getPromoAmountOffFromStripePromo(appliedPromoCode)}
          removePromoCode={() => remove.run()}
          onApplyPromoClick={showAddPromotionButtons}
        />
      )}
      {isModalOpen && (
        <PromotionCodeModal
          visible
          {...codeEntry}
          validatePromoCode={validatePromoCode}
          applyPromoCode={promoCode => addOrRemovePromoCode(promoCode)}
          onClose={() => setIsModalOpen(false)}
        />
      )}
    </>
  );
}

/** Staff see the codes that hold for this wash. */
function useWashPromoCodes() {
  const { washSelections, wizardLocation } = useGetWashContext();
  const { getPayPerWashPromoCodes } = useGetAttendantPromoCodes();

  const washTypeId = washSelections.washType?.id;
  const locationId = wizardLocation?.external_id__c;
  const addOnIds = washSelections.addOns?.map(({ id }) => id) ?? [];

  return async () => (washTypeId && locationId ? getPayPerWashPromoCodes({ washTypeId, addOnIds, locationId }) : null);
}
