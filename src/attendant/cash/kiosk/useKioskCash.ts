import { CASH_SOURCE_COLUMNS, type CashSource } from '@/attendant/cash/CashSource';
import { useKioskBillRecyclerApi } from '@/attendant/cash/useCashEventApi';
import { DynamicSql } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';
import { dollarsToApiCents } from '@/features/cash-counts/cashAmounts';
import { readCounts } from '@/features/cash-counts/countRecords';
import { getCountOf } from '@/features/cash-counts/denominationCounts';
import { _BILL_DENOMINATIONS } from '@/features/cash-counts/denominations';
import type { BillLevels } from './kioskBills';

export type KioskCash = Awaited<ReturnType<ReturnType<typeof useLoadKioskCash>>>;

/** What the machine says that it holds, and what it should hold. One without the other would look like a loss. */
export function useKioskCash(kioskId: number) {
  return useFetchDataByKey(kioskId, useLoadKioskCash(), { followsAccount: false });
}

function useLoadKioskCash() {
  const { post } = useKioskBillRecyclerApi();
  const { dynamic } = useDynamicApi();

  return async (kioskId: number) => {
    const [recyclers, cashbox, cassette, [kiosk]] = await Promise.all([
      post<RecyclerLevels>('get-bill-counts-per-recycler', { kioskId }),
      post<{ cashboxLevelsByDenomination?: BillLevels }>('get-cashbox-levels', { kioskId }),
      post<{ replenishmentCassetteLevels?: BillLevels }>('get-replenishment-cassette-levels', { kioskId }),
      dynamic<KioskRow>(queryKiosk(kioskId)),
    ]);
    if (!kiosk) throw new Error(`There is no kiosk ${kioskId}.`);

    const { cashSource } = kiosk;
    const held = readCounts(cashSource, 'stored');
    return {
      kioskId,
      cashSourceId: kiosk.cash_source_id,
      locationId: kiosk.location_id,
      isBusy: recyclers.isBusy,
      recyclers: [...(recyclers.recyclerCashLevels ?? [])].sort((a, b) => a.recyclerNumber - b.recyclerNumber),
      cashbox: cashbox.cashboxLevelsByDenomination ?? {},
      cassette: cassette.replenishmentCassetteLevels ?? {},
      expectedTotalInCents: cashSource.total_amount_in_cents ?? 0,
      denominationsAccurate: cashSource.denominations_accurate ?? false,
      /** One for each bill that the kiosk takes. */
      expectedBillCounts: getAcceptedBills(kiosk).map(denomination => ({
        denomination,
        count: getCountOf(held, denomination),
      })),
    };
  };
}

interface RecyclerLevels {
  /** While it moves bills about. */
  isBusy: boolean;
  /** Values are in whole dollars. */
  recyclerCashLevels?: { recyclerNumber: number; denominationValue: number; billCount: number }[];
}

interface KioskRow {
  cash_source_id: number;
  location_id: string;
  cashSource: CashSource;
  kioskAcceptedBillDenominations?: { denomination: number }[] | null;
}

function queryKiosk(kioskId: number) {
  return new DynamicSql('kiosks', kiosk =>
    kiosk
      .setColumns(['cash_source_id', 'location_id'])
      .addCondition(kiosk.eq('id', kioskId))
      .addJoin('cashSource', source => source.setType('INNER').setColumns(CASH_SOURCE_COLUMNS))
      .addJoin('kioskAcceptedBillDenominations', accepted => accepted.setColumns(['denomination'])),
  );
}

function getAcceptedBills({ kioskAcceptedBillDenominations: accepted }: KioskRow) {
  const dollars = accepted?.length ? accepted.map(({ denomination }) => denomination) : ACCEPTED_UNLESS_TOLD;
  return _BILL_DENOMINATIONS.filter(denomination => dollars.map(dollarsToApiCents).includes(denomination));
}

const ACCEPTED_UNLESS_TOLD = [1, 5, 10, 20];
