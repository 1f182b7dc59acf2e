import { NotBuiltYet } from '@/attendant/navigation/NotBuiltYet';

export function AttendantWizardCaptureRfid() {
  return <NotBuiltYet />;
}
