import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { navigationRef } from '@/core';
import { EAttendantGiftCardScreens as Screen } from './EAttendantGiftCardScreens';

/** From step to step of a gift card sale. It stands around their stack, in the screen that hosts it. */
export function useAttendantGiftCardNavHelper() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const host = useRoute().name;

  const goTo = (screen: Screen, replace = false) => {
    if (replace) navigationRef.dispatch(StackActions.replace(screen));
    else navigation.navigate(host, { screen });
  };

  return {
    goToSelectPromotionScreen: () => goTo(Screen.SelectPromotion),
    goToRecipientInfoScreen: (replace?: boolean) => goTo(Screen.RecipientInfo, replace),
    goToReloadScreen: (replace?: boolean) => goTo(Screen.Reload, replace),
    goToPaymentScreen: () => goTo(Screen.ReviewPayment),
    goToShowBalanceScreen: () => goTo(Screen.ShowBalance),
    onPurchaseComplete: () => navigation.dispatch(StackActions.popToTop()),
  };
}
