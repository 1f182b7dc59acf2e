import { convertDenominationCountsToApiDenominations as toApi } from '@/features/cash-counts/countRecords';
import {
  type DenominationCount,
  getCentsFromDenominationCounts as getCents,
} from '@/features/cash-counts/denominationCounts';

export const describeCash = (counts: DenominationCount[]) => ({
  amountInCents: getCents(counts),
  denominations: toApi(counts),
});

/** Nothing where nothing goes to or comes from the safe. */
export const describeSafeTransfer = (counts: DenominationCount[]) =>
  getCents(counts) > 0
    ? { safeTransferAmountInCents: getCents(counts), safeTransferDenominations: toApi(counts) }
    : undefined;

export const describeCount = (counts: DenominationCount[]) => ({
  countedDenominations: toApi(counts),
  countedTotalAmount: getCents(counts),
});
