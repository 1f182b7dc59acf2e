import { FlatList, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { useZudTheme } from '@/core';
import { VehicleDetailsWithPressableCustomerApp } from '@/customer/garage/VehicleDetailsWithPressableCustomerApp';
import { AddVehicleFab } from '@/features/garage/list/AddVehicleFab';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkText } from '@/ui';
import { useMembershipUpgradeSelectVehicleTab } from './useMembershipUpgradeSelectVehicleTab';

export const NO_ELIGIBLE_VEHICLES_MESSAGE =
  'There are no eligible vehicles in this garage for this upgrade offer. Add a new vehicle with an eligible membership plan to continue.';

interface MembershipUpgradeSelectVehicleTabProps {
  /** Of the deal that moves a plan to another one. */
  dealId: string;
  navToAddVehicleTab: () => void;
}

export function MembershipUpgradeSelectVehicleTab({
  dealId,
  navToAddVehicleTab,
}: MembershipUpgradeSelectVehicleTabProps) {
  const { colors } = useZudTheme();
  const { isLoading, error, garageVehicles, selectedVehicleId, handleVehiclePress, allowManageGarage, loadingContext } =
    useMembershipUpgradeSelectVehicleTab(dealId);

  if (isLoading) {
    return (
      <View style={styles.message}>
        <ActivityIndicator size="large" color={colors.primary} />
        <EkText size={16}>Finding eligible vehicles...</EkText>
      </View>
    );
  }
  if (error) {
    return <SomethingWentWrongScreen customText="Unable to load eligible vehicles. Please try again." />;
  }
  if (!garageVehicles.length) {
    return (
      <View style={styles.step}>
        <View style={styles.message}>
          <EkText.Bold role="heading" size={20} style={styles.text}>
            No Eligible Vehicles
          </EkText.Bold>
          <EkText size={16} style={styles.text}>
            {NO_ELIGIBLE_VEHICLES_MESSAGE}
          </EkText>
        </View>
        {allowManageGarage && <AddVehicleFab navigate={navToAddVehicleTab} loading={loadingContext} />}
      </View>
    );
  }
  return (
    <FlatList
      data={garageVehicles}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => {
        const isSelected = item.id === selectedVehicleId;
        return (
          <VehicleDetailsWithPressableCustomerApp
            garageVehicle={item}
            isSelected={isSelected}
            onPress={() => handleVehiclePress(item, isSelected)}
          />
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  text: { textAlign: 'center' },
});
