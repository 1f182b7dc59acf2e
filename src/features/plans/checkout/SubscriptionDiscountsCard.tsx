import { useState } from 'react';
import { getPromoAmountOffFromStripePromo } from '@/common';
import { useAddAaaMembershipNumber } from '@/features/checkout/aaa/useAddAaaMembershipNumber';
import { useShowAddPromotionButtons } from '@/features/checkout/aaa/useShowAddPromotionButtons';
import { CheckoutScreenCard } from '@/features/checkout/items/CheckoutScreenCard';
import { AddRemoveCouponButton } from '@/features/checkout/promo-codes/AddRemoveCouponButton';
import { PromotionCodeModal } from '@/features/checkout/promo-codes/PromotionCodeModal';
import { usePromoCodeEntry } from '@/features/checkout/promo-codes/usePromoCodeEntry';
import { ReferralPriceRow } from '@/features/checkout/subscription-totals/subscriptionRows';
import { usePlanSignup } from '@/features/plans/sign-up/PlanSignupContext';
import { type PaymentScreenContextValue, usePaymentScreenContext } from './PaymentScreenContext';
import { useCalculateCheckoutSummary } from './useCalculateCheckoutSummary';

/** What the customer can still take off the price: one promotion, and the code of whoever recommended the plan. */
export function SubscriptionDiscountsCard() {
  const { offeredDiscounts } = usePaymentScreenContext();
  return (offeredDiscounts.promoCode || offeredDiscounts.referralCode) && <OfferedDiscounts {...offeredDiscounts} />;
}

function OfferedDiscounts({ promoCode, referralCode }: PaymentScreenContextValue['offeredDiscounts']) {
  const checkout = usePaymentScreenContext();
  const { invoice, loading, currentUser, appliedPromoCode, setPromoCode, validatePromoCode } = checkout;
  const signup = usePlanSignup();
  const { promoDiscount, referralDiscount } = useCalculateCheckoutSummary(invoice);
  const codeEntry = usePromoCodeEntry(checkout.getSubscriptionPromoCodes);
  const [isModalOpen, setIsModalOpen] = useState(false);

  const { handleAddAaaMembershipNumberClick } = useAddAaaMembershipNumber({
    isWash: false,
    validatePromoCode,
    onAddMembershipNumber: (aaaMembershipNumber, _, code) => {
      signup.setAaaMembershipNumber(aaaMembershipNumber);
      setPromoCode(code);
    },
  });
  const { showAddPromotionButtons, showAddPromotionButtonsLoading } = useShowAddPromotionButtons({
    isWash: false,
    handleAddPromoCodeClick: () => setIsModalOpen(true),
    handleAddAaaMembershipNumberClick,
  });

  return (
    <>
      <CheckoutScreenCard
        loading={!invoice || loading || checkout.validatingPromoCode || showAddPromotionButtonsLoading}
      >
        {promoCode && (
          <AddRemoveCouponButton
            appliedPromoCode={appliedPromoCode}
            discounts={promoDiscount}
            label={getPromoAmountOffFromStripePromo(appliedPromoCode)}
            onApplyPromotionClick={showAddPromotionButtons}
            removePromoCode={() => {
              signup.setAaaMembershipNumber(null);
              signup.removePromoCode();
            }}
          />
        )}
        {referralCode && (
          <ReferralPriceRow
            currentUsersReferralCode={currentUser.referral_code__c}
            referralCode={signup.referralCode}
            setReferralCode={code => signup.setReferralCode(code ?? null)}
            referralDiscount={referralDiscount}
          />
        )}
      </CheckoutScreenCard>
      {isModalOpen && (
        <PromotionCodeModal
          visible
          {...codeEntry}
          validatePromoCode={validatePromoCode}
          applyPromoCode={setPromoCode}
          onClose={() => setIsModalOpen(false)}
        />
      )}
    </>
  );
}
