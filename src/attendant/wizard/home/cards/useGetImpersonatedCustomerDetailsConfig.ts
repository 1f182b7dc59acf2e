import { useAccountDataNullableAttendantApp } from '@/attendant/acting-for/accountData';
import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { useVehicleContextAttendantApp } from '@/attendant/acting-for/VehicleContextAttendantApp';
import type { MemberData, WashHistoryEntry } from '@/attendant/sessions/MemberData';
import { EUserType } from '@/attendant/sessions/sessionUserType';
import { useFetchPaymentMethod } from '@/attendant/sessions/useFetchPaymentMethod';
import { EEndpointType, formatTunnelSessionUserName } from '@/common';
import { useApi, useFetchDataByKey } from '@/core';
import { getMemberPriceIds } from '@/features/accounts/getMemberPriceIds';
import { useProductsContext } from '@/features/products/ProductsContext';
import { getCustomerDetailsConfig } from './getCustomerDetailsConfig';
import type { VehicleAndCustomerInfoCardProps } from './VehicleAndCustomerInfoCard';

type MemberServiceData = Omit<MemberData, 'lastWashType' | 'pointsBalance'> & { pointsAvailable?: number | null };

/** What the cards show of the customer who is served, whether their car is at the lanes or not. */
export function useGetImpersonatedCustomerDetailsConfig(): VehicleAndCustomerInfoCardProps {
  const { impersonatedUserZudContext: context, loading } = useUserContextAttendantApp();
  const { isChargePerVehicle } = useAccountDataNullableAttendantApp();
  const { vehicleId, currentVehicle, currentGarageVehicle } = useVehicleContextAttendantApp();
  const { getPlanNameByPriceId } = useProductsContext();
  const { post } = useApi(EEndpointType.Attendant, 'member-service-activity');

  // Whose plan it is shows at once, also while the car's make and picture are on their way.
  const { memberPriceId } = getMemberPriceIds({
    currentUser: context?.accountContext.userPrimary,
    isChargePerVehicle: isChargePerVehicle === true,
    selectedVehicle: currentVehicle,
  });
  const { license_plate_state, license_plate_number } = currentVehicle?.vehicle ?? {};
  const isLoading = !!currentVehicle && currentGarageVehicle.id === null;
  const { make, model, sideUrl } = currentGarageVehicle;
  const isMember = !!memberPriceId;

  const name = context?.mobileUser.name;
  const userId = context?.mobileUser.external_id__c;
  const accountId = context?.accountContext.account.external_id__c;
  const body = userId && accountId ? { userId, accountId, vehicleId: vehicleId ?? undefined } : undefined;
  const owner = [userId, accountId, vehicleId].join();

  const member = useFetchDataByKey(body && owner, () => post<MemberServiceData>('get-member-data', body), {
    followsAccount: false,
  });
  const payment = useFetchPaymentMethod(isMember);

  return {
    headerConfig: getCustomerDetailsConfig(
      isMember ? EUserType.Member : context?.blocked ? EUserType.Blocked : EUserType.Retail,
      memberPriceId ? getPlanNameByPriceId(memberPriceId) : undefined,
    ),
    bodyConfig: {
      image: sideUrl,
      imageResizeMode: 'contain',
      ...(!isLoading && { make, model }),
      licensePlateState: license_plate_state,
      licensePlateNumber: license_plate_number,
    },
    getCustomerInformationConfig: handleOpenWashHistoryModal => ({
      name: name ? formatTunnelSessionUserName(name) : '-',
      lastWashDate: member.data?.lastWashDate,
      numberOfVisitsInLast30Days: member.data?.numberOfVisitsInLast30Days,
      memberSince: member.data?.memberSince,
      membershipStatus: member.data?.subscriptionStatus,
      currentPointsBalance: member.data?.pointsAvailable,
      hasAppActivity: member.data?.hasAppActivity,
      defaultPaymentMethod: payment.subscriptionPaymentMethod,
      isMember,
      loading: loading || member.loading || payment.loadingDefaultPaymentMethod,
      handleOpenWashHistoryModal,
    }),
    getWashHistoryData: () =>
      body && post<WashHistoryEntry[]>('get-wash-history', { ...body, numberOfDays: HISTORY_DAYS }),
    washHistoryOwner: owner,
  };
}

const HISTORY_DAYS = 30;
