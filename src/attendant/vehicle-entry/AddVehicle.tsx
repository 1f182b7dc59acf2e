import { use, useState } from 'react';
import { useStillServed } from '@/attendant/acting-for/useStillServed';
import { TEST_IDS, useOnChange } from '@/core';
import { useVehicleScreenConfig } from '@/features/garage/add/useVehicleScreenConfig';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { VehicleForm } from '@/features/vehicle-form/VehicleForm';
import { useOneAtATime, ZudButton, ZudContainer } from '@/ui';
import type { VehicleEntryProps } from './AttendantWizardManageVehicle';
import { PlateDetailsFormRouterAttendantApp } from './PlateDetailsFormRouterAttendantApp';
import type { PlateValues } from './PlateValues';
import { SearchingForVehicle } from './SearchingForVehicle';
import { useFindLegacyMemberOnLicensePlateSubmitAttendantApp } from './useFindLegacyMemberOnLicensePlateSubmitAttendantApp';

/** Asks for the plate, looks up whose it is and which car has it, and lets staff describe the rest, as far as needed. */
export function AddVehicle({
  vehicleActions: { addVehicle, addLicensePlate, skipAddVehicle, navOnLicensePlateFound },
  accountContext: { accountVehicles },
  defaultValues,
  loading,
  checkIsDirty,
  submitText = 'Add Vehicle',
  children,
  ...form
}: VehicleEntryProps) {
  const { showAddVehicleForm, showLicensePlateSearch, showSkipAddVehicleButton } = useVehicleScreenConfig();
  const { vehicleInitialValues, isLoadingInitialData, setVehicleInitialValues, lookupVehicleData } =
    use(EvoxDataContext);
  const { searchLegacyMembersOnLicensePlateSubmit } = useFindLegacyMemberOnLicensePlateSubmitAttendantApp();
  const { isBusy, run } = useOneAtATime();
  const remember = useStillServed('signup');
  const { license_plate_number, license_plate_state } = vehicleInitialValues ?? {};
  const [asksForPlate, setAsksForPlate] = useState(
    showLicensePlateSearch && !license_plate_number && !license_plate_state,
  );

  useOnChange(() => {
    if (!defaultValues) return;
    const { licensePlateNumber, licensePlateState } = defaultValues;
    setVehicleInitialValues({ license_plate_number: licensePlateNumber, license_plate_state: licensePlateState }, true);
  }, []);

  const submitPlate = async (plate: PlateValues) => {
    const isStillServed = remember();
    const hasPlan =
      !!navOnLicensePlateFound &&
      !plate.does_not_have_license_plate &&
      (await searchLegacyMembersOnLicensePlateSubmit(plate));
    if (!isStillServed()) return;

    if (hasPlan) navOnLicensePlateFound();
    else if (showAddVehicleForm) {
      setAsksForPlate(false);
      await lookupVehicleData(plate).catch(() => {
        // Reported by the request. Staff describe the car themselves.
        return setVehicleInitialValues(plate);
      });
    } else await addLicensePlate(plate);
  };

  if (isLoadingInitialData) return <SearchingForVehicle />;
  if (asksForPlate || !showAddVehicleForm) {
    return (
      <PlateDetailsFormRouterAttendantApp
        submitFormAction={plate => run(() => submitPlate(plate))}
        checkIsDirty={checkIsDirty}
        handleSkip={showSkipAddVehicleButton ? skipAddVehicle : undefined}
        licensePlateNumberInitialValue={license_plate_number}
        licensePlateStateInitialValue={license_plate_state}
        loading={loading || isBusy}
        currentVehiclesOnAccount={accountVehicles}
      />
    );
  }
  return (
    <ZudContainer flex={1}>
      {showLicensePlateSearch && <LookupNewVehicleButton loading={loading} onPress={() => setAsksForPlate(true)} />}
      <ZudContainer flex={1} testID={TEST_IDS.AddVehicleScreen_VehicleForm}>
        <VehicleForm
          {...form}
          accountVehicles={accountVehicles}
          checkIsDirty={checkIsDirty}
          submitText={submitText}
          errorMessage="We could not add your vehicle, please contact support."
          handleSubmit={addVehicle}
        >
          {children}
        </VehicleForm>
      </ZudContainer>
    </ZudContainer>
  );
}

function LookupNewVehicleButton({ onPress, loading }: { onPress: () => void; loading: boolean }) {
  return (
    <ZudButton
      testID={TEST_IDS.AddVehicleScreen_MatButton_LookUpDiffVehicle}
      buttonType="text"
      fullWidth
      textTransform="none"
      iconLeft="chevron-left"
      label="Look Up A Different Vehicle"
      disabled={loading}
      onPress={onPress}
    />
  );
}
