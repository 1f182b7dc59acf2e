import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useAddVehicleCustomerApp } from '@/customer/garage/add/useAddVehicleCustomerApp';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { VehicleFormContainerGlobal } from '@/features/garage/add/VehicleFormContainerGlobal';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import type { VehicleFormValues } from '@/features/vehicle-form/VehicleFormValues';
import { useWizardContext } from '@/ui';
import { SkipForNowButton } from './SkipForNowButton';

/** A new vehicle for the plan. Whoever comes back to this step changes the one that they have added. */
export function MembershipAddVehicleTab({ handleSkip }: { handleSkip?: () => void }) {
  const { accounts } = useAccountsContext();
  const { isChargePerVehicle, accountVehicles } = useAccountData();
  const { addVehicle } = useAddVehicleCustomerApp();
  const { modifyVehicle } = use(AccountVehicleManagerContext);
  const { vehicleInitialValues, isLoadingInitialData, setVehicleInitialValues } = use(EvoxDataContext);
  const { goForwardAndComplete } = useWizardContext();
  // Not the selected one: that may be another vehicle of theirs, or still be on its way into the garage.
  const vehicleId = vehicleInitialValues?.vehicle_id;

  const save = async (values: VehicleFormValues) => {
    if (!vehicleId) return (await addVehicle(values))?.id;
    await modifyVehicle(vehicleId, values);
    return vehicleId;
  };
  const submit = async (values: VehicleFormValues) => {
    const vehicle_id = await save(values);
    // Both in one go: the form forgets its vehicle when it leaves, unless it was given another just before.
    setVehicleInitialValues({ ...values, vehicle_id }, true);
    goForwardAndComplete();
  };

  if (isLoadingInitialData) {
    return (
      <View style={styles.waiting}>
        <ActivityIndicator accessibilityLabel="Loading" size={45} />
      </View>
    );
  }
  return (
    <View style={styles.step}>
      {handleSkip && <SkipForNowButton onPress={handleSkip} />}
      <VehicleFormContainerGlobal
        submitText="Continue"
        onSubmit={submit}
        vehicleId={vehicleId}
        checkIsDirty={false}
        accountVehicles={accountVehicles}
        numberOfAccounts={accounts?.length ?? 1}
        isChargePerVehicle={isChargePerVehicle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
