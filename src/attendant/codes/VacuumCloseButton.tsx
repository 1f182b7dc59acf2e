import { useRoute } from '@react-navigation/native';
import type { AttendantCodeParams } from '@/attendant/routes/AttendantWizardParamList';
import { CloseVacuumScreenIcon } from '@/features/wash-codes/vacuums/CloseVacuumScreenIcon';
import { useWashCompleteAttendantApp } from './useWashCompleteAttendantApp';

export function VacuumCloseButton() {
  const { code }: Partial<AttendantCodeParams> = useRoute().params ?? {};
  const { onWashCompleted, handleNavOnClose } = useWashCompleteAttendantApp();
  return (
    <CloseVacuumScreenIcon
      code={code}
      onWashCompleted={onWashCompleted}
      handleNavOnClose={handleNavOnClose}
      skipMarkActivityAsComplete={false}
    />
  );
}
