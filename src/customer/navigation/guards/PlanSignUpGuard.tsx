import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';
import { IsLoading, PauseLoading, useUserImpersonation } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAddVehicleOrMigrate } from '@/customer/garage/add/useAddVehicleOrMigrate';
import { useMigrationGlobalContextCustomerApp } from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { isForDeal } from '@/customer/links/planLink';
import { screens } from '@/customer/navigation/screens';
import { useLinkPlan } from '@/customer/navigation/useLinkPlan';
import { useUserContext } from '@/customer/user/UserContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';

/**
 * Leads someone new to their first vehicle, and from there to a membership for it. Both can be skipped; where no
 * membership is sold nearby, neither is offered.
 */
export function PlanSignUpGuard({ children }: PropsWithChildren) {
  const { selectedVehicle } = useGarageContext();
  const { isChargePerVehicleMulti } = useAccountData();
  const { closestLocationByGeoLocation } = useLocationContext();
  const isExpected = useIsExpected();
  const [isVehicleAdded, setIsVehicleAdded] = useState(false);
  const [isOnboardingComplete, setIsOnboardingComplete] = useState(false);
  const complete = () => setIsOnboardingComplete(true);

  if (isOnboardingComplete || !isExpected || !closestLocationByGeoLocation?.allow_membership_sales) return children;
  // Elsewhere the membership is not that of one vehicle.
  if (isVehicleAdded && !isChargePerVehicleMulti) return children;
  // The vehicle is on its way into the garage.
  if (isVehicleAdded && !selectedVehicle) return <IsLoading />;
  return (
    <PauseLoading>
      {selectedVehicle ? (
        <SignUp onSkip={complete} />
      ) : (
        <FirstVehicle onAdded={() => setIsVehicleAdded(true)} onSkip={complete} />
      )}
    </PauseLoading>
  );
}

/** Whether it is the first login of someone who holds an ordinary account without vehicles. */
function useIsExpected() {
  const { firstLogin } = useUserContext();
  const { isUserMigrated } = useMigrationGlobalContextCustomerApp();
  const { impersonatingUserId } = useUserImpersonation();
  const { isPrimaryAccountHolder, isFleetOrFleetPayPerWash, accountVehicles } = useAccountData();
  // The vehicle that is added on the way doesn't end it.
  const [hadVehicles] = useState(accountVehicles.length > 0);
  // The plans that are offered here don't know the code of a deal, and cost more. The link is gone once it is followed.
  const link = useLinkPlan();
  const [isLedToDeal] = useState(!!link && isForDeal(link));

  return (
    firstLogin &&
    !isUserMigrated &&
    !impersonatingUserId &&
    isPrimaryAccountHolder &&
    !isFleetOrFleetPayPerWash &&
    !hadVehicles &&
    !isLedToDeal
  );
}

function FirstVehicle({ onAdded, onSkip }: { onAdded: () => void; onSkip: () => void }) {
  const addVehicleOrMigrate = useAddVehicleOrMigrate();
  const submit = async (values: VehicleFormValues) => {
    if (await addVehicleOrMigrate(values)) onAdded();
  };

  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      <PreNavHeader title="Add Vehicle" />
      <screens.VehicleFormContainerCustomerApp
        submitText="Continue"
        onSubmit={submit}
        onSkip={onSkip}
        checkIsDirty={false}
      />
    </View>
  );
}

function SignUp({ onSkip }: { onSkip: () => void }) {
  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      <PreNavHeader title="Sign Up" />
      <screens.PlanWizard onSkip={onSkip} skipVehicleSelection />
    </View>
  );
}
