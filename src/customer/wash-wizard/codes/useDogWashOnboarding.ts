import { DynamicSql, EWashTypeServices } from '@/common';
import {
  DUNBRISK_TENANT_KEY,
  EDynamicQueryType,
  useAsync,
  useDynamicApi,
  useTenant,
  useUserImpersonation,
} from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useUserContext } from '@/customer/user/UserContext';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';

/** Shows customers of one tenant how a dog wash works, over the code of their first. */
export function useDogWashOnboarding(hasCode: boolean) {
  const { washSelections } = useGetWashContext();
  const { tenantKey } = useTenant();
  const { impersonatingUserId } = useUserImpersonation();
  const { getIsUsersFirstDogWash } = useDogWashActivity();
  const navigation = useRootNavigation();

  useAsync(async () => {
    const isForUser =
      washSelections.service === EWashTypeServices.DogWash &&
      hasCode &&
      tenantKey === DUNBRISK_TENANT_KEY &&
      !impersonatingUserId;
    if (isForUser && (await getIsUsersFirstDogWash())) {
      navigation.navigate(ERootScreens.DogWashOnboardingRoot, { screen: 'DogWashOnboarding' });
    }
  }, []);
}

function useDogWashActivity() {
  const { currentMobileUser } = useUserContext();
  const { dynamic } = useDynamicApi();

  return {
    async getIsUsersFirstDogWash() {
      const dogWashes = new DynamicSql('mobileUserActivity', activities =>
        activities
          .addCondition(activities.eq('mobile_user__r__external_id__c', currentMobileUser.external_id__c))
          .addCondition(activities.eq('service__c', EWashTypeServices.DogWash)),
      );
      // The one whose code was just issued.
      return (await dynamic(dogWashes, EDynamicQueryType.Count)) === 1;
    },
  };
}
