import { useRef } from 'react';
import type { useGetDigitalSafe } from '@/attendant/cash/safe/useGetDigitalSafe';
import type { CashOutcome } from '@/attendant/cash/useMoveCash';
import { EKioskReconciliationType, toCurrency } from '@/common';
import { useModal } from '@/core';
import { dollarsToApiCents } from '@/features/cash-counts/cashAmounts';
import { getCentsFromDenominationCounts as getCents } from '@/features/cash-counts/denominationCounts';
import { getKioskTotals } from './KioskTotals';
import type { useKioskCash } from './useKioskCash';
import type { CountedKiosk } from './useKioskEvents';
import { type Balances, wasCountRecorded } from './wasCountRecorded';

type Balance = Pick<ReturnType<typeof useKioskCash>, 'reload'>;
type Safe = Pick<ReturnType<typeof useGetDigitalSafe>, 'reload'>;

/**
 * A count takes many minutes, so it outlives a lost answer. It goes out again only where the balances tell that it
 * wasn't recorded: else bills would move to the safe twice.
 */
export function useKioskCount(balance: Balance, safe: Safe) {
  const { showError } = useModal();
  const attempt = useRef({ before: NOTHING, after: NOTHING, isOpen: false });

  const load = async () => {
    const [kiosk, held] = await Promise.all([balance.reload(), safe.reload()]);
    return {
      kiosk: kiosk.expectedTotalInCents,
      safe: getCents(held?.counts ?? []),
      recyclers: dollarsToApiCents(getKioskTotals(kiosk).recyclers),
    };
  };

  return {
    async begin() {
      attempt.current = { before: await load(), after: NOTHING, isOpen: false };
    },

    /** "unknown" only while the balances don't tell either. */
    async send(counted: CountedKiosk, moveCash: () => Promise<CashOutcome>): Promise<CashOutcome> {
      const { before, after, isOpen } = attempt.current;
      const present = await load().catch(() => undefined);
      if (isOpen) {
        if (!present) {
          showError(BALANCE_MISSING);
          return 'unknown';
        }
        const isRecorded = wasCountRecorded(before, after, present);
        if (isRecorded) {
          showError(RECORDED);
          return 'moved';
        }
        if (isRecorded === undefined) {
          // Staff have read how things stand: the next press is their decision.
          attempt.current.isOpen = false;
          showError(describeDoubt(before, after, present));
          return 'unknown';
        }
      }
      // Others may have moved cash since the count began.
      const held = present ?? before;
      // As it is sent now: staff may change it before the next attempt.
      const expected = foresee(held, counted);
      const outcome = await moveCash();
      // The attempt before may still be at work: that is why a busy kiosk refuses this one.
      if (outcome !== 'unknown') return outcome;
      attempt.current = { before: held, after: expected, isOpen: true };
      const found = await load().catch(() => undefined);
      return found && wasCountRecorded(held, expected, found) ? 'moved' : 'unknown';
    },
  };
}

/** How the balances would be right after the count. */
function foresee(before: typeof NOTHING, { countedBillCounts, transferBillCounts, reconciliationType }: CountedKiosk) {
  const toSafe = getCents(transferBillCounts);
  const uncounted = reconciliationType === EKioskReconciliationType.Partial ? before.recyclers : 0;
  return { ...before, kiosk: getCents(countedBillCounts) - toSafe + uncounted, safe: before.safe + toSafe };
}

const NOTHING = { kiosk: 0, safe: 0, recyclers: 0 };

const RECORDED =
  'The balances have changed since your last attempt: your count was recorded as it was then. Nothing was sent again.';
const BALANCE_MISSING =
  'We could not load the balances, which tell whether your count was recorded. It is kept: please try again.';

function describeDoubt(before: Balances, after: Balances, present: Balances) {
  const [had, left, has] = [before, after, present].map(({ kiosk }) => toCurrency(kiosk));
  return `Others have moved cash meanwhile, so we can't tell whether your count was recorded. The kiosk has ${has} on record. Before your count it had ${had}, and right after it ${left} would be left. Only if your count is missing, please confirm it once more.`;
}
