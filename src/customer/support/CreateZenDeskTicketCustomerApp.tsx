import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { CreateTicketScreen } from '@/features/support/CreateTicketScreen';

export function CreateZenDeskTicketCustomerApp() {
  const { goBack } = useRootNavigation();
  return <CreateTicketScreen onComplete={goBack} />;
}
