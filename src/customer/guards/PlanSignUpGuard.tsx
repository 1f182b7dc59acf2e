import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';
import { PauseLoading, useUserImpersonation } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useUserContext } from '@/customer/user/UserContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { ComingSoonScreen } from '@/features/navigation/ComingSoonScreen';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { ZudButtonWide } from '@/ui';

/**
 * Leads someone new to their first vehicle, and from there to a membership for it. Both can be skipped; where no
 * membership is sold nearby, neither is offered.
 */
export function PlanSignUpGuard({ children }: PropsWithChildren) {
  const { selectedVehicle } = useGarageContext();
  const { closestLocationByGeoLocation } = useLocationContext();
  const isExpected = useIsExpected();
  const [isOnboardingComplete, setIsOnboardingComplete] = useState(false);

  if (isOnboardingComplete || !isExpected || !closestLocationByGeoLocation?.allow_membership_sales) return children;
  return (
    <PauseLoading>
      <Step title={selectedVehicle ? 'Sign Up' : 'Add Vehicle'} onSkip={() => setIsOnboardingComplete(true)} />
    </PauseLoading>
  );
}

/** Whether it is the first login of someone who holds an ordinary account without vehicles. */
function useIsExpected() {
  const { firstLogin } = useUserContext();
  const { impersonatingUserId } = useUserImpersonation();
  const { isPrimaryAccountHolder, isFleetOrFleetPayPerWash, accountVehicles } = useAccountData();
  // The vehicle that is added on the way doesn't end it.
  const [hadVehicles] = useState(accountVehicles.length > 0);

  return firstLogin && !impersonatingUserId && isPrimaryAccountHolder && !isFleetOrFleetPayPerWash && !hadVehicles;
}

function Step({ title, onSkip }: { title: string; onSkip: () => void }) {
  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      <PreNavHeader title={title} />
      <ComingSoonScreen />
      <View style={{ width: '100%', maxWidth: 440, alignSelf: 'center', padding: 20 }}>
        <ZudButtonWide label="Skip" onPress={onSkip} />
      </View>
    </View>
  );
}
