import { useModal } from '@/core';
import type { useAccountApproachGlobal } from '@/features/accounts/useAccountApproachGlobal';
import { useShowNoPaymentMethodConfirmModal } from '@/features/garage/actions/useShowNoPaymentMethodConfirmModal';
import type { VehicleActions } from '@/features/garage/actions/VehicleActions';
import { changeMembership } from '@/features/memberships/changeMembership';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { useAction } from '@/ui';

export interface MembershipOperations
  extends Omit<VehicleActions, 'removeSelectedVehicleInStorage' | 'onRemoveVehicle'> {
  unpauseSubscription: () => Promise<unknown>;
}

interface MembershipActionsInput {
  executeApproach: ReturnType<typeof useAccountApproachGlobal>;
  selectedVehicleId: number | null | undefined;
  actions: MembershipOperations;
  openPaymentSelector: () => void;
}

/** Takes back the end of a membership or its pause, after a question. */
export function useMembershipActions({
  executeApproach,
  selectedVehicleId,
  actions,
  openPaymentSelector,
}: MembershipActionsInput) {
  const { confirm } = useModal();
  const { userPaymentMethodsReadOnly } = usePaymentMethodsContext();
  const showNoPaymentMethod = useShowNoPaymentMethodConfirmModal(openPaymentSelector);

  const change = useAction(
    (ofAccount: () => Promise<unknown>, ofVehicle: (vehicleId: number) => Promise<unknown>) =>
      changeMembership({ executeApproach, vehicleId: selectedVehicleId, ofAccount, ofVehicle }),
    'Something went wrong. Please try again.',
  );

  return {
    isBusy: change.isBusy,

    confirmReactivate: () =>
      confirm({
        headerText: 'Reactivate plan?',
        message: 'Are you sure you want to reactivate this plan?',
        onConfirm: () =>
          change.run(actions.reactivateSubscription, id => actions.reactivateVehicleSubscription({ vehicleIds: [id] })),
      }),

    confirmExtend() {
      if (!userPaymentMethodsReadOnly?.length) {
        showNoPaymentMethod();
        return;
      }
      confirm({
        headerText: 'Extend plan?',
        message: 'Are you sure you want to extend your plan?',
        onConfirm: () => change.run(actions.extendSubscription, actions.extendVehicleSubscription),
      });
    },

    confirmUnpause: () =>
      confirm({
        headerText: 'Unpause plan?',
        message: 'Are you sure you want to unpause this plan?',
        onConfirm: () => change.run(actions.unpauseSubscription, actions.unpauseVehicleSubscription),
      }),
  };
}
