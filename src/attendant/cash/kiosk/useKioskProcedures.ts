import { useState } from 'react';
import type { useGetDigitalSafe } from '@/attendant/cash/safe/useGetDigitalSafe';
import type { CashOutcome } from '@/attendant/cash/useMoveCash';
import { EConfigurableText } from '@/common';
import { useConfigurableText, useModal } from '@/core';
import { useAction } from '@/ui';
import type { KioskCash, useKioskCash } from './useKioskCash';
import { useKioskCount } from './useKioskCount';
import { type CountedKiosk, useKioskEvents } from './useKioskEvents';

export type KioskProcedure =
  | { name: 'addCash' | 'replenish' | 'resetCassette' | 'transferToSafe' | 'reconcile' }
  /** The machine moves bills into its recyclers. */
  | { name: 'replenishing'; billCount: number };

type Balance = Pick<ReturnType<typeof useKioskCash>, 'retry' | 'reload'>;
type Safe = Pick<ReturnType<typeof useGetDigitalSafe>, 'retry' | 'reload'>;

/**
 * What staff do with the cash of a kiosk, one thing at a time. Each ends with the balances being loaded: an event whose
 * answer was lost can't be sent again before.
 */
export function useKioskProcedures(balance: Balance, safe: Safe) {
  const { emptyRecyclers } = useKioskEvents();
  const [procedure, setProcedure] = useState<KioskProcedure>();
  const { isBusy, run } = useAction((step: () => Promise<void>) => step());
  const count = useKioskCount(balance, safe);
  const showCashBusyModal = useCashBusyConfirmModal();
  const loadBalances = async () => {
    await Promise.all([balance.retry({ setLoading: false }), safe.retry({ setLoading: false })]);
  };

  return {
    procedure,
    isBusy,

    begin: (name: Exclude<KioskProcedure['name'], 'replenishing'>) =>
      run(async () => {
        if (name === 'addCash') await safe.reload();
        else if (name === 'reconcile') await count.begin();
        // Where the balance can't be loaded the screen says so.
        else if (!(await balance.reload().catch(() => undefined))) return;
        setProcedure({ name });
      }),

    /** What was refused can be corrected. What has moved, or may have, ends the procedure, or leads to the next one. */
    finish: (moveCash: () => Promise<CashOutcome>, next?: KioskProcedure) =>
      run(async () => {
        const outcome = await moveCash();
        if (outcome !== 'refused') setProcedure(outcome === 'moved' ? next : undefined);
        await loadBalances();
      }),

    /** What was typed stays until it is recorded. */
    finishCount: (counted: CountedKiosk, moveCash: () => Promise<CashOutcome>) =>
      run(async () => {
        const outcome = await count.send(counted, moveCash);
        if (outcome === 'moved') setProcedure(undefined);
        if (outcome !== 'unknown') await loadBalances();
      }),

    empty: (kiosk: KioskCash) =>
      run(async () => {
        if ((await emptyRecyclers(kiosk)) === 'moved') showCashBusyModal(loadBalances);
        else await loadBalances();
      }),

    close: () => setProcedure(undefined),
    loadBalances,
  };
}

/** Nobody should touch the kiosk before the machine has come to rest, and only staff can see that. */
function useCashBusyConfirmModal() {
  const { confirm } = useModal();
  const text = useConfigurableText();

  const headerText = text(EConfigurableText.KioskCashBusyModalHeader, 'Cash Machine is Busy', 'mayBeEmpty');

  return (onConfirm: () => unknown) =>
    confirm({
      headerText,
      message: text(
        EConfigurableText.KioskCashBusyModalBody,
        "While the cash machine is moving bills into or out of the bill recyclers, no other actions should occur. Once you've confirmed the machine has completed its activity, press the Confirm button to resume normal use.",
        // One of the two says what is confirmed.
        headerText ? 'mayBeEmpty' : undefined,
      ),
      confirmText: 'Confirm',
      showCancel: false,
      onConfirm,
    });
}
