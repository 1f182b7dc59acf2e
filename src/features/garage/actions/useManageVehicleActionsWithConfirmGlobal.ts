import { useState } from 'react';
import { type ConfirmOptions, ErrorUtility, useModal } from '@/core';
import type { createAccountApproachExecutor } from '@/features/accounts/createAccountApproachExecutor';
import { useGarageContext } from '@/features/garage/GarageContext';
import { changeMembership } from '@/features/memberships/changeMembership';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { useShowNoPaymentMethodConfirmModal } from './useShowNoPaymentMethodConfirmModal';
import type { VehicleActions } from './VehicleActions';

/** What can be done with the selected vehicle, each after a question. The screen shows `error` until it is read. */
export function useManageVehicleActionsWithConfirmGlobal(
  actions: VehicleActions,
  executeApproach: ReturnType<typeof createAccountApproachExecutor>,
  openPaymentSelector: () => void,
) {
  const { confirm } = useModal();
  const vehicleId = useGarageContext().selectedVehicle?.id;
  const { userPaymentMethodsReadOnly } = usePaymentMethodsContext();
  const showNoPaymentMethod = useShowNoPaymentMethodConfirmModal(openPaymentSelector);
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<{ message: string }>();

  const run = async (work: () => Promise<unknown>, failureMessage: string) => {
    setLoading(true);
    await ErrorUtility.watchError(work).catch(() => setError({ message: failureMessage }));
    setLoading(false);
  };
  const runForVehicle = async (work: (id: number) => Promise<unknown>, failureMessage: string) => {
    if (vehicleId) await run(() => work(vehicleId), failureMessage);
  };
  const confirmWithPaymentMethod = (options: ConfirmOptions) => {
    if (userPaymentMethodsReadOnly?.length) confirm(options);
    else showNoPaymentMethod();
  };

  const remove = async () => {
    await actions.removeSelectedVehicleInStorage();
    actions.onRemoveVehicle();
  };

  return {
    loading,
    error,
    setError,

    confirmRemoveCar: () =>
      confirm({
        headerText: 'Remove vehicle?',
        message: 'Please confirm that you would like to remove this vehicle from your garage.',
        onConfirm: () =>
          run(remove, 'Oh no! We could not remove your vehicle. Please contact support if this issue persists'),
      }),

    confirmReactivate: () =>
      confirmWithPaymentMethod({
        message: 'Are you sure you want to reactivate this plan?',
        onConfirm: () =>
          runForVehicle(
            id =>
              changeMembership({
                executeApproach,
                vehicleId: id,
                ofAccount: actions.reactivateSubscription,
                ofVehicle: () => actions.reactivateVehicleSubscription({ vehicleIds: [id] }),
              }),
            'Oh no! We could not reactivate your susbcription. Please contact support if this issue persists',
          ),
      }),

    confirmExtendMembership: () =>
      confirmWithPaymentMethod({
        message: 'Are you sure you want to extend this plan?',
        onConfirm: () =>
          runForVehicle(
            id =>
              changeMembership({
                executeApproach,
                vehicleId: id,
                ofAccount: actions.extendSubscription,
                ofVehicle: actions.extendVehicleSubscription,
              }),
            'Oh no! We could not extend your susbcription. Please contact support if this issue persists',
          ),
      }),

    confirmUnpause: () =>
      confirm({
        message: 'Are you sure you want to unpause this plan?',
        onConfirm: () =>
          runForVehicle(
            actions.unpauseVehicleSubscription,
            'Oh no! We could not unpause your subscription. Please contact support if this issue persists',
          ),
      }),
  };
}
