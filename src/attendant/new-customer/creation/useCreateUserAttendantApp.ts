import { useServed } from '@/attendant/acting-for/ServedContext';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { useFindUsers } from '@/attendant/new-customer/useLookupUsers';
import { useLinkUserAndVehicleToSession } from '@/attendant/sessions/vehicles/useLinkUserAndVehicleToSession';
import { useGetMe } from '@/attendant/staff/useGetMe';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { ECheckoutStatus } from '@/attendant/wizard/ECheckoutStatus';
import {
  askAfterFailure,
  formatToPhone,
  USE_DEFAULT_ACCOUNT_HEADER,
  useAttendantModeApi,
  type ZudUserContextRecord,
} from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { NewCustomer } from './NewCustomer';
import { useRefusePromotionTexts } from './useRefusePromotionTexts';

/** Gives somebody an account, and serves them from then on, in the sale that has begun. */
export function useCreateUserAttendantApp() {
  const { post } = useAttendantModeApi();
  const { wizardLocation } = useGetWashContext();
  const { mergeCustomerInfo, setCheckoutStatus } = useAttendantWizardContext();
  const { impersonateByContext } = useUserContextAttendantApp();
  const { getServed } = useServed();
  const link = useLinkUserAndVehicleToSession();
  const remember = useStillServed('signup');
  const findCreated = useFindCreated();
  const refusePromotionTexts = useRefusePromotionTexts();

  return async ({ receivePromotionTexts, ...customer }: NewCustomer) => {
    const isStillServed = remember();
    const { sessionId: tunnelSessionId } = getServed();
    const locationData = {
      location_external_id: wizardLocation?.external_id__c,
      latitude: wizardLocation?.geolocation__latitude__s,
      longitude: wizardLocation?.geolocation__longitude__s,
    };

    const created = await post<ZudUserContextRecord>('create-user', { customer, locationData }).catch(
      async (error: unknown) => (await askAfterFailure(error, () => findCreated(customer))) ?? Promise.reject(error),
    );
    const userId = created.mobileUser.external_id__c;
    if (isStillServed()) {
      mergeCustomerInfo({ email: customer.email });
      impersonateByContext(created, { goesOn: true });
      setCheckoutStatus(ECheckoutStatus.User);
    }
    await Promise.all([
      // Before they go on, since the car that they add is tied to the same visit.
      tunnelSessionId && link({ tunnelSessionId, userId, vehicleId: null }, { isSale: true }),
      receivePromotionTexts === false && refusePromotionTexts(created.mobileUser),
    ]);
    return { userId, accountId: created.accountContext.account.external_id__c };
  };
}

/**
 * The answer may have been lost on the way, and the account be there. Nobody had the e-mail address before, so whoever has
 * it now with the same phone is who was meant.
 */
function useFindCreated() {
  const findUsers = useFindUsers();
  const getMe = useGetMe();

  const find = async ({ email, phoneNumber }: NewCustomer) => {
    if (!email || !phoneNumber) return undefined;
    const users = await findUsers(email, true);
    const created = users.find(({ phone_number__c }) => formatToPhone(phone_number__c) === phoneNumber);
    return (
      created &&
      getMe({
        overrideImpersonateUserId: created.external_id__c,
        overrideAccountIdHeader: USE_DEFAULT_ACCOUNT_HEADER,
      })
    );
  };
  return (customer: NewCustomer) =>
    find(customer).catch(() => {
      // Reported by the request. What went wrong first is told.
      return undefined;
    });
}
