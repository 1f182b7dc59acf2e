import { useModal } from '@/core';

/** Tells a customer without cards that the plan needs one, and leads there. */
export function useShowNoPaymentMethodConfirmModal(openPaymentSelector: () => void) {
  const { confirm } = useModal();
  return () =>
    confirm({
      headerText: 'No payment method',
      message: 'You need to add a payment method to extend your subscription.',
      confirmText: 'Add payment method',
      onConfirm: openPaymentSelector,
    });
}
