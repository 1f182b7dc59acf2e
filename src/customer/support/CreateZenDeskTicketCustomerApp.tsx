import { useRootNavigation } from '@/features/navigation/useRootNavigation';
import { CreateTicketScreen } from '@/features/support/CreateTicketScreen';

export function CreateZenDeskTicketCustomerApp() {
  const { goBack } = useRootNavigation();
  return <CreateTicketScreen onComplete={goBack} />;
}
