import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function ManagePaymentMethodsAttendantApp() {
  return <NotBuiltYet />;
}
