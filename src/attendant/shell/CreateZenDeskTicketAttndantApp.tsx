import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function CreateZenDeskTicketAttndantApp() {
  return <NotBuiltYet />;
}
