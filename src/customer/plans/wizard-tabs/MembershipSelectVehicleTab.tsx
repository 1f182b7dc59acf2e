import { View } from 'react-native';
import { GarageHomeCustomerApp } from '@/customer/garage/GarageHomeCustomerApp';
import { hasNoPlan } from '@/features/plans/wizard/hasNoPlan';
import { useWizardContext, ZudButtonWide } from '@/ui';

/** The vehicles that have no plan yet. */
export function MembershipSelectVehicleTab({ handleSkip }: { handleSkip?: () => void }) {
  const { goForwardAndComplete } = useWizardContext();
  return (
    <View style={{ flex: 1 }}>
      {handleSkip && (
        <View style={{ width: '90%', alignSelf: 'center', paddingTop: 16 }}>
          <ZudButtonWide buttonType="outlined" size="sm" label="Skip for now" onPress={handleSkip} />
        </View>
      )}
      <GarageHomeCustomerApp
        hideAccountBar
        hideGuestVehicle
        showAddVehicle={false}
        vehicleFilter={({ accountVehicle }) => hasNoPlan(accountVehicle)}
        onSelectCustom={goForwardAndComplete}
      />
    </View>
  );
}
