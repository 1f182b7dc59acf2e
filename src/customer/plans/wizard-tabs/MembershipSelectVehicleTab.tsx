import { View } from 'react-native';
import { GarageHomeCustomerApp } from '@/customer/garage/GarageHomeCustomerApp';
import { useIsInOwnGarage } from '@/customer/garage/useIsInOwnGarage';
import { hasNoPlan } from '@/features/plans/wizard/hasNoPlan';
import { useWizardContext, ZudButtonWide } from '@/ui';

/** The vehicles that have no plan yet, of all accounts that the customer holds. */
export function MembershipSelectVehicleTab({ handleSkip }: { handleSkip?: () => void }) {
  const { goForwardAndComplete } = useWizardContext();
  const isInOwnGarage = useIsInOwnGarage();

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
        vehicleFilter={vehicle => hasNoPlan(vehicle.accountVehicle) && isInOwnGarage(vehicle)}
        onSelectCustom={goForwardAndComplete}
      />
    </View>
  );
}
