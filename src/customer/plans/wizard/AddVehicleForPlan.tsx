import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { AddVehicleFab } from '@/features/garage/list/AddVehicleFab';

export function AddVehicleForPlan({ onPress }: { onPress: () => void }) {
  const { loadingContext } = useAccountsContext();
  return <AddVehicleFab navigate={onPress} loading={loadingContext} />;
}
