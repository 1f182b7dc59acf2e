import { useWashCompleteCustomerApp } from '@/customer/wash-wizard/codes/useWashCompleteCustomerApp';
import { CloseVacuumScreenIcon } from '@/features/wash-codes/vacuums/CloseVacuumScreenIcon';
import type { WashCode } from '@/features/wash-codes/WashCode';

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
