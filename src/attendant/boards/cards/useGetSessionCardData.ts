import { isLegacySession } from '@/attendant/sessions/sessionUserType';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { formatTunnelSessionUserName } from '@/common';
import { useIsUserGuest } from '@/core';

/** What a card shows of a car and its driver. */
export function useGetSessionCardData(session: TunnelSession) {
  const { userData, vehicleData } = session;
  const isGuest = useIsUserGuest(userData.userId);
  const isNamed = !!userData.name && !isGuest && !isLegacySession(session);

  return {
    name: isNamed ? formatTunnelSessionUserName(userData.name ?? '') : 'Guest user',
    licensePlateState: vehicleData.licensePlateState,
    licensePlateNumber: vehicleData.licensePlateNumber,
    image: vehicleData.primaryImage,
    compressedImage: vehicleData.compressedPrimaryImage,
    planName: vehicleData.planName,
    isGuest,
  };
}
