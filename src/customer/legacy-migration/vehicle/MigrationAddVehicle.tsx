import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { calculateHasJoined } from '@/common';
import { TEST_IDS, useOnChange } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { VehicleFormContainerCustomerApp } from '@/customer/garage/add/VehicleFormContainerCustomerApp';
import { useMigrationGlobalContextCustomerApp } from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import type { MigrationParamList } from '@/customer/routes/MigrationParamList';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';
import { useMigrationMemberVehicleInfo } from '@/features/legacy-migration/vehicle/useMigrationMemberVehicleInfo';
import { withMigrationPosPlan } from '@/features/legacy-migration/withMigrationPosPlan';
import type { CustomLicensePlateValidator } from '@/features/vehicle-form/license-plate/useLicensePlateInputRules';
import { useFetchGarageVehicles } from '@/features/vehicles/useFetchGarageVehicles';
import { ZudText } from '@/ui';
import { usePlanVehicles } from './PlanVehiclesContext';
import { useFindExistingVehicleCustomerApp } from './useFindExistingVehicleCustomerApp';
import { useManageVehicleActions } from './useManageVehicleActions';

type AddVehicleParams = MigrationParamList[EMigrationScreens.AddVehicles];

/** The vehicle that the plan is for. The form opens on what is known of it. */
export const MigrationAddVehicle = withMigrationPosPlan<AddVehicleParams>(EMigrationScreens.AddVehicles, AddVehicle);

function AddVehicle({ posPlan, ...plate }: AddVehicleParams & { posPlan: PosPlan }) {
  const { licensePlateNumber, licensePlateState } = plate;
  const { pendingVehicleDetailsFromGarageAdd } = useMigrationGlobalContextCustomerApp();
  const { planVehicles, changePlanVehicle } = usePlanVehicles();
  // The car of a further plan is another one.
  const isFirst = Object.keys(planVehicles).length === 0;
  const details = isFirst ? pendingVehicleDetailsFromGarageAdd : planVehicles[posPlan.pos_plan_id]?.details;
  const { lookupMemberVehicle, loadingVehicleData } = useMigrationMemberVehicleInfo({
    ...plate,
    findExistingVehicle: useFindExistingVehicleCustomerApp(),
    fetchGarageVehicles: useFetchGarageVehicles().fetchGarageVehicles,
    pendingVehicleDetails: details,
    onPendingDetailsApplied: () => changePlanVehicle(posPlan.pos_plan_id, { details }),
  });
  useOnChange(lookupMemberVehicle, [licensePlateNumber, licensePlateState]);

  return loadingVehicleData ? <Waiting hasPlate={Boolean(licensePlateNumber)} /> : <Form posPlan={posPlan} />;
}

function Waiting({ hasPlate }: { hasPlate: boolean }) {
  return (
    <View testID={TEST_IDS.MigrationAddVehicle_View_Ancestor} style={styles.screen}>
      <View testID={TEST_IDS.MigrationAddVehicle_View_Text} style={styles.text}>
        {hasPlate && (
          <ZudText.BodyXl testID={TEST_IDS.MigrationAddVehicle_EkTextMedium_LicSearch} align="center">
            Searching for vehicle by license plate...
          </ZudText.BodyXl>
        )}
      </View>
      <View testID={TEST_IDS.MigrationAddVehicle_View_Loader} style={styles.loader}>
        <ActivityIndicator
          testID={TEST_IDS.MigrationAddVehicle_ActivityIndicator}
          accessibilityLabel="Loading"
          size={100}
        />
      </View>
    </View>
  );
}

function Form({ posPlan }: { posPlan: PosPlan }) {
  const { isChargePerVehicle } = useAccountData();
  const { planVehicles } = usePlanVehicles();
  const { vehicleAction, skipVehicle } = useManageVehicleActions(posPlan);

  return (
    <VehicleFormContainerCustomerApp
      submitText="Next"
      vehicleId={planVehicles[posPlan.pos_plan_id]?.addedId}
      onSubmit={vehicleAction}
      disableAccountDropdown
      checkIsDirty={false}
      validateLicensePlate={useValidateLicensePlate()}
      // Where the plan isn't that of one vehicle, it needs none to begin.
      onSkip={isChargePerVehicle ? undefined : () => skipVehicle()}
    />
  );
}

function useValidateLicensePlate(): CustomLicensePlateValidator {
  const findExistingVehicle = useFindExistingVehicleCustomerApp();

  return ({ licensePlateNumber, licensePlateState }) => {
    const existing = findExistingVehicle(licensePlateNumber, licensePlateState);
    return calculateHasJoined(existing?.subscription) ? 'This vehicle already has an active subscription' : true;
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 24, gap: 24 },
  text: { flex: 1, justifyContent: 'flex-end' },
  loader: { flex: 1 },
});
