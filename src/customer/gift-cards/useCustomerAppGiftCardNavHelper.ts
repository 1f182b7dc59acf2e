import { StackActions } from '@react-navigation/native';
import { navigationRef } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EGiftCardsScreens, type GiftCardsStep } from '@/customer/routes/GiftCardsParamList';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';

/** From step to step of a sale. All run in the root route, wherever the customer comes from. */
export function useCustomerAppGiftCardNavHelper() {
  const navigation = useRootNavigation();
  const goTo = (screen: GiftCardsStep) => navigation.navigate(ERootScreens.GiftCards, { screen });

  return {
    goToSelectPromotionScreen: () => goTo(EGiftCardsScreens.SelectPromotion),
    goToRecipientInfoScreen(replace = false) {
      // Only the step is replaced. The root route around it keeps what was chosen.
      if (replace) navigationRef.dispatch(StackActions.replace(EGiftCardsScreens.RecipientInfo));
      else goTo(EGiftCardsScreens.RecipientInfo);
    },
    goToPaymentScreen: () => goTo(EGiftCardsScreens.ReviewPayment),
    onPurchaseComplete: () => navigation.popToTop(),
  };
}
