import { useWashCompleteCustomerApp } from '@/customer/wash-wizard/codes/useWashCompleteCustomerApp';
import type { WashCode } from '@/features/activity/WashCode';
import { CloseVacuumScreenIcon } from '@/features/wash-codes/vacuums/CloseVacuumScreenIcon';

export function EdgeVacuumClose({ code }: { code: WashCode | false }) {
  const { onWashCompleted, handleNavOnClose } = useWashCompleteCustomerApp();
  return (
    <CloseVacuumScreenIcon
      code={code}
      onWashCompleted={onWashCompleted}
      handleNavOnClose={handleNavOnClose}
      skipMarkActivityAsComplete={false}
    />
  );
}
