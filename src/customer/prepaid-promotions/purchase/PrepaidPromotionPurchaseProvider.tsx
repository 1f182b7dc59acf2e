import { type RouteProp, useRoute } from '@react-navigation/native';
import { type PropsWithChildren, useState } from 'react';
import { EPrepaidPromotionType, isPaid, toCents } from '@/common';
import { useOnChange } from '@/core';
import { CancelPurchaseButton } from '@/customer/prepaid-promotions/CancelPurchaseButton';
import type { EPrepaidPromotionScreen, PrepaidPromotionsParamList } from '@/customer/routes/PrepaidPromotionsParamList';
import { usePrepaidPromotionsNavigation } from '@/customer/routes/stackNavigations';
import { useStayOncePaid } from '@/features/checkout/paying/useStayOncePaid';
import { useTotalCardData } from '@/features/checkout/totals/useTotalCardData';
import { WalletStateProvider } from '@/features/checkout/wallet/WalletState';
import { selectPlans, selectWashTypes } from '@/features/prepaid-promotions/offeredSelections';
import {
  findPromotion,
  getPromotionKey,
  isPlanPromotion,
  isWashPromotion,
} from '@/features/prepaid-promotions/PrepaidPromotion';
import { usePrepaidPromotionContext } from '@/features/prepaid-promotions/PrepaidPromotionContext';
import type { PrepaidPromotionRecipient } from '@/features/prepaid-promotions/PrepaidPromotionRecipient';
import { validateAllocations } from '@/features/prepaid-promotions/recipients/allocation';
import { useWizardContext } from '@/ui';
import { EPwPurchaseSteps } from './EPwPurchaseSteps';
import {
  type PlanAndQuantityDetail,
  PrepaidPromotionPurchaseContextProvider,
  type PrepaidPromotionPurchaseDetails,
  type WashTypeAndQuantityDetail,
} from './PrepaidPromotionPurchaseContext';
import { usePrepaidPlanInvoice } from './usePrepaidPlanInvoice';
import { usePrepaidWashInvoice } from './usePrepaidWashInvoice';

/** Holds what is chosen in the steps below it, and the invoice for that. */
export function PrepaidPromotionPurchaseProvider({ children }: PropsWithChildren) {
  const { params } = useRoute<RouteProp<PrepaidPromotionsParamList, EPrepaidPromotionScreen.PurchaseWizardStart>>();
  const { promotions, washTypes, plans, priceGroupId, loading, retry: retryPromotions } = usePrepaidPromotionContext();
  const { setStepByLabel, goToStep, goBack } = useWizardContext();
  const navigation = usePrepaidPromotionsNavigation();

  const [walletState, setWalletState] = useState({ useWalletBalance: true });
  const [washTypeAndQuantityDetail, setWashTypeAndQuantityDetail] = useState<WashTypeAndQuantityDetail>();
  const [planAndQuantityDetail, setPlanAndQuantityDetail] = useState<PlanAndQuantityDetail>();
  const [recipients, setRecipients] = useState<PrepaidPromotionRecipient[]>();

  const promotion = findPromotion(promotions, params);
  // While the promotions load, the route knows the kind.
  const promotionType = promotion ? getPromotionKey(promotion).promotionType : params.promotionType;
  const isWash = promotionType === EPrepaidPromotionType.Wash;
  const selectedWashPromotion = promotion && isWashPromotion(promotion) ? promotion : undefined;
  const selectedPlanPromotion = promotion && isPlanPromotion(promotion) ? promotion : undefined;

  const selection = isWash ? washTypeAndQuantityDetail : planAndQuantityDetail;
  const productQuantity =
    (isWash ? washTypeAndQuantityDetail?.washQuantity : planAndQuantityDetail?.promotionQuantity) ?? 0;
  const isGivenOut = !!recipients && validateAllocations(recipients, productQuantity).isValid;

  const purchase = {
    promotionId: promotion?.id,
    promotionQuantity: selection?.promotionQuantity,
    recipients: isGivenOut ? recipients : undefined,
    ...walletState,
  };
  const washInvoice = usePrepaidWashInvoice({
    ...purchase,
    promotionId: selectedWashPromotion?.id,
    washTypeId: washTypeAndQuantityDetail?.wash_type.external_id__c,
    priceId: priceGroupId,
  });
  const planInvoice = usePrepaidPlanInvoice({
    ...purchase,
    promotionId: selectedPlanPromotion?.id,
    productId: planAndQuantityDetail?.plan.id,
  });
  const { invoice, loadingInvoice, error, retry, payInvoice } = isWash ? washInvoice : planInvoice;

  const promotionPurchaseDetails: PrepaidPromotionPurchaseDetails | undefined =
    promotion && selection && priceGroupId && recipients?.length
      ? {
          promotion,
          ...(isWash ? { washTypeAndQuantityDetail } : { planAndQuantityDetail }),
          recipients,
          priceGroupId,
        }
      : undefined;
  const discount = promotionPurchaseDetails && selection && toCents(selection.originalPrice) - toCents(selection.price);

  // What is paid can't be chosen anew. The checkout stays, until everybody has what was bought for them.
  useStayOncePaid(invoice);
  const hasPaid = !!invoice && isPaid(invoice);
  useOnChange(() => {
    if (!hasPaid) return;
    navigation.setOptions({ headerRight: () => <CancelPurchaseButton hasPaid /> });
    setStepByLabel(EPwPurchaseSteps.SelectWashAndQuantity, { disabled: true });
    setStepByLabel(EPwPurchaseSteps.SelectRecipients, { disabled: true });
  }, [hasPaid]);

  const goFrom = (step: EPwPurchaseSteps, next: EPwPurchaseSteps) => {
    setStepByLabel(step, { isComplete: true });
    goToStep(next);
  };

  /** What was given out of another quantity would not add up. */
  const keepRecipientsFor = (quantity: number) => {
    if (quantity === productQuantity) return;
    setRecipients(undefined);
    setStepByLabel(EPwPurchaseSteps.SelectRecipients, { isComplete: false });
    setStepByLabel(EPwPurchaseSteps.Checkout, { isComplete: false });
  };

  return (
    <PrepaidPromotionPurchaseContextProvider
      value={{
        loading,
        retry: promotions ? undefined : retryPromotions,
        promotionType,
        selectedWashPromotion,
        selectedPlanPromotion,
        washTypes: selectedWashPromotion && selectWashTypes(washTypes, selectedWashPromotion),
        plans: selectedPlanPromotion && selectPlans(plans, selectedPlanPromotion),
        priceGroupId,
        washTypeAndQuantityDetail,
        planAndQuantityDetail,
        productQuantity,
        recipients,
        promotionPurchaseDetails,
        discount,
        invoice,
        loadingInvoice,
        invoiceError: error,
        retryInvoice: retry,
        payInvoice,
        totalCardData: useTotalCardData(invoice, discount),

        handleSelectWashAndQuantity(detail) {
          keepRecipientsFor(detail.washQuantity);
          setWashTypeAndQuantityDetail(detail);
          goFrom(EPwPurchaseSteps.SelectWashAndQuantity, EPwPurchaseSteps.SelectRecipients);
        },
        handleSelectPlanAndQuantity(detail) {
          keepRecipientsFor(detail.promotionQuantity);
          setPlanAndQuantityDetail(detail);
          goFrom(EPwPurchaseSteps.SelectWashAndQuantity, EPwPurchaseSteps.SelectRecipients);
        },
        handleSelectRecipients(chosen) {
          setRecipients(chosen);
          goFrom(EPwPurchaseSteps.SelectRecipients, EPwPurchaseSteps.Checkout);
        },
        handleRecipientChange() {
          setStepByLabel(EPwPurchaseSteps.SelectWashAndQuantity, { isComplete: true });
          // Else the checkout could be entered with the recipients of before.
          setStepByLabel(EPwPurchaseSteps.SelectRecipients, { isComplete: false });
          setStepByLabel(EPwPurchaseSteps.Checkout, { isComplete: false });
        },
        handleCancelRecipients() {
          setRecipients(undefined);
          setStepByLabel(EPwPurchaseSteps.SelectRecipients, { isComplete: false });
          goBack();
        },
        handleCancelCheckout: goBack,
        handleCheckoutComplete: () => setStepByLabel(EPwPurchaseSteps.Checkout, { isComplete: true }),
      }}
    >
      <WalletStateProvider initial={walletState} set={setWalletState}>
        {children}
      </WalletStateProvider>
    </PrepaidPromotionPurchaseContextProvider>
  );
}
