import { useNavigation } from '@react-navigation/native';
import { CreateTicketScreen } from '@/features/support/CreateTicketScreen';

export function CreateZenDeskTicketAttndantApp() {
  const navigation = useNavigation();
  return <CreateTicketScreen onComplete={() => navigation.goBack()} />;
}
