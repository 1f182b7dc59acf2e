import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useAddVehicleCustomerApp } from '@/customer/garage/add/useAddVehicleCustomerApp';
import { AccountVehicleManagerContext } from '@/features/garage/AccountVehicleManagerContext';
import { VehicleFormContainerGlobal } from '@/features/garage/add/VehicleFormContainerGlobal';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { VehicleFormValues } from '@/features/garage/VehicleFormValues';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { useWizardContext } from '@/ui';
import { SkipForNowButton } from './SkipForNowButton';

/** A new vehicle for the plan. Whoever comes back to this step changes the one that they have added. */
export function MembershipAddVehicleTab({ handleSkip }: { handleSkip?: () => void }) {
  const { accounts } = useAccountsContext();
  const { isChargePerVehicle, accountVehicles } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const vehicleId = selectedVehicle?.accountVehicle.vehicleId;
  const { addVehicle } = useAddVehicleCustomerApp();
  const { modifyVehicle } = use(AccountVehicleManagerContext);
  const { isLoadingInitialData, setVehicleInitialValues } = use(EvoxDataContext);
  const { goForwardAndComplete } = useWizardContext();

  const submit = async (values: VehicleFormValues) => {
    await (vehicleId ? modifyVehicle(vehicleId, values) : addVehicle(values));
    // Both in one go: the form forgets its vehicle when it leaves, unless it was given another just before.
    setVehicleInitialValues(values, true);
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
