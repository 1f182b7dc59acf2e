import { useState } from 'react';
import type { useGetDigitalSafe } from '@/attendant/cash/safe/useGetDigitalSafe';
import type { CashOutcome } from '@/attendant/cash/useMoveCash';
import { useModal } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useAction } from '@/ui';
import type { useCashDrawerDetails } from './useCashDrawerDetails';
import type { DrawerEventFrame } from './useDrawerEvents';
import { useOpenPhysicalDrawer } from './useOpenPhysicalDrawer';

export type DrawerProcedure = 'open' | 'deposit' | 'withdraw' | 'makeChange' | 'reconcile' | 'close';

/** These compare a count with the balance, which may be hours old. */
const NEED_NEW_BALANCE: DrawerProcedure[] = ['open', 'reconcile', 'close'];

type Balance = Pick<ReturnType<typeof useCashDrawerDetails>, 'isError' | 'reload'>;
type Safe = Pick<ReturnType<typeof useGetDigitalSafe>, 'reload'>;

/**
 * What staff do with a drawer, one thing at a time. Each begins with the drawer springing open. Each ends with the
 * balances being loaded: an event whose answer was lost can't be sent again before.
 */
export function useDrawerProcedures(cashDrawerId: number, balance: Balance, safe: Safe) {
  const { currentLocation } = useLocationContext();
  const { openPhysicalDrawer, loading } = useOpenPhysicalDrawer({ cashDrawerId });
  const { showError } = useModal();
  const [procedure, setProcedure] = useState<DrawerEventFrame & { name: DrawerProcedure }>();
  const { isBusy, run } = useAction((step: () => Promise<void>) => step());

  const begin = (name: DrawerProcedure) =>
    run(async () => {
      const locationId = currentLocation?.external_id__c;
      if (!locationId) {
        showError('No location found, please check your location settings.');
        return;
      }
      if (balance.isError || NEED_NEW_BALANCE.includes(name)) {
        const { day } = await balance.reload();
        // Somebody else was faster, which the screen now shows.
        if ((name === 'open') === Boolean(day)) return;
      }
      const obstacle = name === 'deposit' && (await findSafeObstacle(safe));
      if (obstacle) {
        showError(obstacle);
        return;
      }
      const opening = await openPhysicalDrawer();
      if (opening.success) {
        setProcedure({ name, locationId, cashDrawerOpeningEventId: opening.cashDrawerOpeningEventId });
      }
    });

  const finish = (moveCash: () => Promise<CashOutcome>) =>
    run(async () => {
      const outcome = await moveCash();
      // What the safe can't give can be corrected at once.
      const canGoOn = procedure?.name === 'deposit' && outcome === 'refused';
      if (!canGoOn) setProcedure(undefined);
      // Both loads have to end before anything can be sent again.
      const end = () => setProcedure(undefined);
      await Promise.all([balance.reload().catch(end), safe.reload().catch(end)]);
    });

  return {
    procedure,
    /** While the drawer springs open, an event is on its way, or the balances are. */
    isBusy,
    isPreparing: loading,
    begin,
    finish,
    cancel: () => setProcedure(undefined),
  };
}

async function findSafeObstacle({ reload }: Safe) {
  const safe = await reload().catch(() => undefined);
  if (safe) return undefined;
  return safe === null
    ? 'No Digital Safe is configured for this location. Please contact customer support to set up a Digital Safe before depositing cash.'
    : 'Unable to verify Digital Safe availability. Please check your connection and try again, or contact customer support if the issue persists.';
}
