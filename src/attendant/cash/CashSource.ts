import { type CountRecord, STORED_COUNT_COLUMNS } from '@/features/cash-counts/countRecords';

/** What a drawer, a kiosk or the safe holds, as the server knows it. Missing counts are none. */
export type CashSource = Partial<Record<keyof CountRecord<'stored'>, number | null>> & {
  id: number;
  total_amount_in_cents?: number | null;
  /** Whether the counts can be trusted, and not only the total. */
  denominations_accurate?: boolean | null;
};

export const CASH_SOURCE_COLUMNS = ['id', 'total_amount_in_cents', 'denominations_accurate', ...STORED_COUNT_COLUMNS];
