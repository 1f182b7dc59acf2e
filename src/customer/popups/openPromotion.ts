import { DevLogger } from '@/core';
import type { RootNavigation } from '@/customer/links/useInAppLink';
import { ERootScreens } from '@/customer/routes/ERootScreens';

/** Opens the sign-up for a plan. */
export function openPlanSignUp(navigation?: RootNavigation, dealCode?: string | null) {
  if (!navigation) return reportNoNavigation();
  const params = dealCode ? { dealCode } : undefined;
  navigation.navigate(ERootScreens.PlanRoot, { screen: 'Plan Sign Up', params });
}

/** Opens the choice of a single wash, with the code applied to it. */
export function openPayPerWash(navigation?: RootNavigation, code?: string | null) {
  if (!navigation) return reportNoNavigation();
  const params = { promoCode: code ?? undefined, payPerWash: true };
  navigation.navigate(ERootScreens.Root, { screen: 'Wash', params: { screen: 'Initial', params } });
}

export function reportNoNavigation() {
  DevLogger.error('No navigation object was provided for popups');
}
