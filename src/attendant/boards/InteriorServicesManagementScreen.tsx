import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function InteriorServicesManagementScreen() {
  return <NotBuiltYet />;
}
