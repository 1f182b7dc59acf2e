import { useRef } from 'react';
import type { useGetDigitalSafe } from '@/attendant/cash/safe/useGetDigitalSafe';
import type { CashOutcome } from '@/attendant/cash/useMoveCash';
import { useModal } from '@/core';
import type { useKioskCash } from './useKioskCash';

type Balance = Pick<ReturnType<typeof useKioskCash>, 'reload'>;
type Safe = Pick<ReturnType<typeof useGetDigitalSafe>, 'reload'>;

/**
 * A count takes many minutes, so it outlives a lost answer. It goes out again only while kiosk and safe have on record
 * what they had before: else it was recorded, and bills would move to the safe twice.
 */
export function useKioskCount(balance: Balance, safe: Safe) {
  const { showError } = useModal();
  const attempt = useRef({ before: '', isOpen: false });

  const load = async () => {
    const [kiosk, held] = await Promise.all([balance.reload(), safe.reload()]);
    return JSON.stringify([kiosk.expectedTotalInCents, kiosk.expectedBillCounts, held?.counts]);
  };

  /** Whether an attempt before this one was recorded after all. Nobody knows while the balances can't be loaded. */
  const wasRecorded = async () => {
    const present = await load().catch(() => undefined);
    return present === undefined ? undefined : present !== attempt.current.before;
  };

  return {
    async begin() {
      attempt.current = { before: await load(), isOpen: false };
    },

    /** "unknown" only while the balances don't tell either. */
    async send(moveCash: () => Promise<CashOutcome>): Promise<CashOutcome> {
      if (attempt.current.isOpen) {
        const isRecorded = await wasRecorded();
        if (isRecorded !== false) {
          showError(isRecorded ? RECORDED : BALANCE_MISSING);
          return isRecorded ? 'moved' : 'unknown';
        }
      } else {
        // Others may have moved cash since the count began.
        attempt.current.before = await load().catch(() => attempt.current.before);
      }
      const outcome = await moveCash();
      attempt.current.isOpen = outcome === 'unknown';
      return outcome === 'unknown' && (await wasRecorded()) ? 'moved' : outcome;
    },
  };
}

const RECORDED = 'The balances have changed since your last attempt: your count was recorded. Nothing was sent again.';
const BALANCE_MISSING =
  'We could not load the balances, which tell whether your count was recorded. It is kept: please try again.';
