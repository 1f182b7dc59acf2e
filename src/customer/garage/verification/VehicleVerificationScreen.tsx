import { use, useState } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { useOnChange } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { SkipAddVehicle } from '@/features/garage/add/SkipAddVehicle';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { useSignInStyles } from '@/features/sign-in/useSignInStyles';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { VehicleForm } from '@/features/vehicle-form/VehicleForm';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { EkBanner, EkKeyboardAwareScrollView, EkText, useOneAtATime } from '@/ui';
import type { MigratedVehicle } from './MigratedVehicle';

interface VehicleVerificationScreenProps {
  /** The vehicles that are left to verify, at least one. */
  migratedVehicles: MigratedVehicle[];
  setMigratedVehicles: (left: MigratedVehicle[]) => void;
}

/** Lets customers complete what the earlier point-of-sale system knew of their vehicles, one after the other. */
export function VehicleVerificationScreen({ migratedVehicles, setMigratedVehicles }: VehicleVerificationScreenProps) {
  const styles = useSignInStyles();
  const { accountVehicles, isChargePerVehicle } = useAccountData();
  const { modifyVehicle } = use(AccountVehicleManagerContext);
  const { isLoadingYears, isLoadingInitialData, setVehicleInitialValues } = use(EvoxDataContext);
  const [openedId, setOpenedId] = useState<number>();
  const [refusedId, setRefusedId] = useState<number>();
  const { isBusy, run } = useOneAtATime();
  const [total] = useState(migratedVehicles.length);
  const position = total - migratedVehicles.length + 1;

  const [shown, ...left] = migratedVehicles;
  const vehicle = accountVehicles.find(({ vehicleId }) => vehicleId === shown?.vehicle_id)?.vehicle;
  const plateState = vehicle?.license_plate_state ?? shown?.license_plate_state;
  const plateNumber = vehicle?.license_plate_number ?? shown?.license_plate_number;
  const canSkip = refusedId === shown?.vehicle_id || (isChargePerVehicle && !(plateState && plateNumber));
  useOnChange(() => {
    setVehicleInitialValues({
      year: shown?.migrated_year,
      make: shown?.migrated_make,
      model: shown?.migrated_model,
      body: shown?.migrated_body,
      license_plate_state: plateState,
      license_plate_number: plateNumber,
      is_temp_tag: false,
      vin: vehicle?.vin,
      vehicle_id: shown?.vehicle_id,
    });
    setOpenedId(shown?.vehicle_id);
  }, [shown?.vehicle_id]);

  const isLoading = openedId !== shown?.vehicle_id || isLoadingYears || isLoadingInitialData;

  const submit = async (values: VehicleFormValues) => {
    if (!shown) return;
    await modifyVehicle(shown.vehicle_id, values, vehicle?.account_id).catch((error: unknown) => {
      setRefusedId(shown.vehicle_id);
      throw error;
    });
    setMigratedVehicles(left);
  };

  return (
    <View style={styles.screen}>
      <PreNavHeader title="Verify Vehicle Info" removeExtraSpace />
      <EkKeyboardAwareScrollView
        extraScrollHeight={150}
        extraHeight={50}
        contentContainerStyle={styles.contentContainer}
      >
        <EkBanner style={styles.banner} />
        {isLoading ? (
          <ActivityIndicator size="large" accessibilityLabel="Loading" />
        ) : (
          <View style={{ flex: 1, width: '100%', maxWidth: 600, gap: 12 }}>
            <EkText.Bold role="heading" size={18} style={{ textAlign: 'center' }}>
              Verify your vehicle information{total > 1 && ` (${position} of ${total})`}
            </EkText.Bold>
            <VehicleForm
              vehicleId={shown?.vehicle_id}
              accountVehicles={accountVehicles}
              isChargePerVehicle={isChargePerVehicle}
              handleSubmit={values => run(() => submit(values))}
              submitText={position < total ? 'Next' : 'Continue'}
              hideVehicleImage
            >
              {/* A plate that isn't at hand, or that another vehicle has, keeps nobody outside. The next start asks again. */}
              {canSkip && <SkipAddVehicle onSkip={() => setMigratedVehicles(left)} disabled={isBusy} />}
            </VehicleForm>
          </View>
        )}
      </EkKeyboardAwareScrollView>
    </View>
  );
}
