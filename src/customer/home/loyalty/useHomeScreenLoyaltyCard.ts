import { useBrandingContext } from '@/core';
import { useLoyaltyContext } from '@/customer/loyalty/LoyaltyContext';
import { useLoyaltyDynamicText } from '@/customer/loyalty/useLoyaltyDynamicText';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';

export function useHomeScreenLoyaltyCard() {
  const { loyaltyBalance, loyaltySummary } = useLoyaltyContext();
  const { bottomTabMenuOptions, moreMenuOptions } = useBrandingContext();
  const navigation = useRootNavigation();
  const texts = useLoyaltyDynamicText();

  const getLabel = (points: number) =>
    points === 1 ? texts.LOYALTY_HOME_SCREEN_POINT_SINGULAR_LABEL : texts.LOYALTY_HOME_SCREEN_POINT_LABEL;
  const expiring = loyaltySummary.pointsExpiringSoon ?? 0;

  // The options of tabs and menu are active ones only.
  const hasTab = bottomTabMenuOptions.some(({ name }) => name === 'LoyaltyRewardsBottom');
  const isInMenu = moreMenuOptions.some(({ name }) => name === 'LoyaltyRewards');

  return {
    LOYALTY_HOME_SCREEN_CARD_TITLE: texts.LOYALTY_HOME_SCREEN_CARD_TITLE,
    LOYALTY_HOME_SCREEN_BUTTON: texts.LOYALTY_HOME_SCREEN_BUTTON,
    loyaltyHomeScreenLabel: getLabel(loyaltyBalance),
    pointsBalanceName: loyaltyBalance === 1 ? texts.POINTS_NAME_SINGULAR_LOWERCASE : texts.POINTS_NAME_PLURAL_LOWERCASE,
    pointsExpiringText: texts.LOYALTY_HOME_SCREEN_POINTS_EXPIRING.replace('[NumberOfPointsExpiringNextMonth]', () =>
      expiring.toLocaleString(),
    ).replace('[PointsName]', () => getLabel(expiring)),
    showViewRewardsButton: hasTab || isInMenu,
    navToLoyalty() {
      if (hasTab) {
        navigation.navigate(ERootScreens.Root, { screen: 'LoyaltyRewardsBottom', params: undefined });
      } else if (isInMenu) {
        navigation.navigate(ERootScreens.Root, {
          screen: 'Menu',
          params: { screen: 'LoyaltyRewards', initial: false },
        });
      }
    },
  };
}
