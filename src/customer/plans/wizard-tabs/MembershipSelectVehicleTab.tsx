import { View } from 'react-native';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { GarageHomeCustomerApp } from '@/customer/garage/GarageHomeCustomerApp';
import { hasNoPlan } from '@/features/plans/wizard/hasNoPlan';
import { useWizardContext, ZudButtonWide } from '@/ui';

/** The vehicles that have no plan yet, of all accounts that the customer holds. */
export function MembershipSelectVehicleTab({ handleSkip }: { handleSkip?: () => void }) {
  const { goForwardAndComplete } = useWizardContext();
  const { account } = useAccountData();
  const { primaryAccounts } = useAccountsContext();
  const ownIds = [account, ...(primaryAccounts ?? [])].map(({ external_id__c }) => external_id__c);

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
        vehicleFilter={({ accountVehicle }) =>
          hasNoPlan(accountVehicle) && ownIds.includes(accountVehicle.vehicle?.account_id ?? '')
        }
        onSelectCustom={goForwardAndComplete}
      />
    </View>
  );
}
