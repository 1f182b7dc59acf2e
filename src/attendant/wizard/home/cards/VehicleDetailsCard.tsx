import type { MemberData } from '@/attendant/sessions/MemberData';
import { getTunnelSessionUserType, maybeSetUserSuspicious } from '@/attendant/sessions/sessionUserType';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { useFetchTunnelSessions } from '@/attendant/sessions/useFetchTunnelSessions';
import { EConfigurableText, formatTunnelSessionUserName } from '@/common';
import { useConfigurableText, useIsUserGuest } from '@/core';
import type { PaymentMethod } from '@/features/payment-methods/PaymentMethodsContext';
import { getCustomerDetailsConfig } from './getCustomerDetailsConfig';
import { useGetTunnelSessionRfid } from './useGetTunnelSessionRfid';
import { VehicleAndCustomerInfoCard } from './VehicleAndCustomerInfoCard';

interface VehicleDetailsCardProps {
  tunnelSession: TunnelSession;
  /** Once something was bought for the car, its plate stays as it is. */
  activityId?: string | null;
  memberData?: MemberData;
  getStatusLabel: () => string | undefined;
  onEditCustomerPress: () => void;
  onEditStatusPress: () => void;
  onEditLicensePlatePress: () => void;
  defaultPaymentMethod?: PaymentMethod;
  loading: boolean;
}

/** The car of a session, and its customer. */
export function VehicleDetailsCard({
  tunnelSession,
  activityId,
  memberData,
  getStatusLabel,
  onEditCustomerPress,
  onEditStatusPress,
  onEditLicensePlatePress,
  defaultPaymentMethod,
  loading,
}: VehicleDetailsCardProps) {
  const { sessionData, userData, vehicleData } = tunnelSession;
  const text = useConfigurableText();
  const isGuest = useIsUserGuest(userData.userId);
  const rfidValue = useGetTunnelSessionRfid(tunnelSession);
  const { getWashHistory } = useFetchTunnelSessions();
  const userType = maybeSetUserSuspicious(tunnelSession, getTunnelSessionUserType(tunnelSession, isGuest));

  return (
    <VehicleAndCustomerInfoCard
      headerConfig={{
        ...getCustomerDetailsConfig(userType, vehicleData.planName),
        rightPillConfig: { pillTextRight: getStatusLabel(), handleOpenStatusModal: onEditStatusPress },
      }}
      bodyConfig={{
        ...vehicleData,
        image: vehicleData.compressedPrimaryImage || vehicleData.primaryImage,
        rfidLabel: text(EConfigurableText.RfidTag, 'RFID Tag Number'),
        rfidValue,
        showFixVehicleButton: !activityId,
        onEditPress: onEditLicensePlatePress,
      }}
      getCustomerInformationConfig={handleOpenWashHistoryModal => ({
        name: (!isGuest && userData.name && formatTunnelSessionUserName(userData.name)) || '-',
        lastWashDate: memberData?.lastWashDate,
        numberOfVisitsInLast30Days: memberData?.numberOfVisitsInLast30Days,
        memberSince: memberData?.memberSince,
        membershipStatus: memberData?.subscriptionStatus,
        currentPointsBalance: memberData?.pointsBalance,
        hasAppActivity: memberData?.hasAppActivity,
        defaultPaymentMethod,
        isMember: !!vehicleData.planName,
        loading,
        handleOpenWashHistoryModal,
        onEditPress: onEditCustomerPress,
      })}
      getWashHistoryData={() => getWashHistory(sessionData.id)}
      washHistoryOwner={[sessionData.id, userData.userId, vehicleData.vehicleId].join()}
    />
  );
}
