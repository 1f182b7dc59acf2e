import { SelectedAccountBarCustomerApp } from '@/customer/accounts/SelectedAccountBarCustomerApp';
import { ComingSoonScreen } from '@/features/navigation/ComingSoonScreen';

export function GarageTab() {
  return (
    <>
      <SelectedAccountBarCustomerApp allowViewAll />
      <ComingSoonScreen />
    </>
  );
}
