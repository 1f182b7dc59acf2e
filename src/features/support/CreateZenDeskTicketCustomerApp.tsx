import { useRootNavigation } from '@/features/navigation/useRootNavigation';
import { CreateTicketScreen } from './CreateTicketScreen';

export function CreateZenDeskTicketCustomerApp() {
  const { goBack } = useRootNavigation();
  return <CreateTicketScreen onComplete={goBack} />;
}
