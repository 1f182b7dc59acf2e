import { StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText, Icon } from '@/ui';

export interface VehicleNameProps {
  /** None stands for the guest vehicle. */
  selectedVehicle?: { make: string; model: string } | null;
  /** Shows that a press leads to editing. */
  allowEdit?: boolean;
  testID?: string;
}

export function VehicleName({
  selectedVehicle,
  allowEdit = false,
  testID = TEST_IDS.VehicleName_View_Ancestor,
}: VehicleNameProps) {
  const { colors } = useZudTheme();
  const name = selectedVehicle
    ? `${selectedVehicle.make.toUpperCase()} ${selectedVehicle.model}`.trim()
    : 'Guest Vehicle';

  return (
    <View testID={testID} style={styles.row}>
      <View testID={TEST_IDS.VehicleName_View_TxtContainer} style={styles.texts}>
        <EkText size={12} style={{ color: colors.info }}>
          Current vehicle
        </EkText>
        <EkText testID={TEST_IDS.VehicleName_Text_SelectedVehicleMake} numberOfLines={1} size={14}>
          {name}
        </EkText>
      </View>
      {selectedVehicle && allowEdit && (
        <Icon
          testID={TEST_IDS.VehicleName_AppbarAction_EditVehicleIcon}
          name="pencil"
          iconColor={colors.primary}
          accessibilityLabel="Edit Vehicle"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flexShrink: 1 },
});
