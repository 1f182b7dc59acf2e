import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/core';
import { useAttendantModePersonalAccountWarning } from '@/features/accounts/useAttendantModePersonalAccountWarning';
import { EvoxDataContext } from '@/features/vehicle-form/data/EvoxDataContext';
import { ZudButton } from '@/ui';

interface AddVehicleFabProps {
  navigate: () => void;
  loading?: boolean;
}

/** Floats above a list of vehicles, and opens an empty vehicle form. */
export function AddVehicleFab({ navigate, loading }: AddVehicleFabProps) {
  const warnStaff = useAttendantModePersonalAccountWarning();
  const { setVehicleInitialValues } = use(EvoxDataContext);

  const addVehicle = () => {
    setVehicleInitialValues();
    navigate();
  };

  return (
    <View style={styles.place}>
      <ZudButton
        testID={TEST_IDS.AddVehicleFab_FAB_PlusAddNew}
        label="Add New"
        iconLeft="plus"
        disabled={loading}
        buttonStyles={styles.shadow}
        onPress={() => warnStaff(addVehicle)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 16, bottom: 16 },
  shadow: { borderRadius: 48, boxShadow: '0 2px 4px rgba(0, 0, 0, 0.25)' },
});
