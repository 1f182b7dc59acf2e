import { DynamicSql } from '@/common';
import { useDynamicApi, useFetchDataByKey, useRetryWhileMissing } from '@/core';

interface CombinationRow {
  wash_type_external_id: string;
  /** The database's big numbers may come as text. */
  add_on_ids?: (number | string)[] | null;
}

/** The add-ons that can't be had together, because the site has no codes for them. By the wash type's external id. */
export function useInvalidAddOnCombinations(codeBucketId: number | null | undefined) {
  const { dynamic } = useDynamicApi();
  const combinations = useFetchDataByKey(codeBucketId ?? NO_BUCKET, id => dynamic<CombinationRow>(describe(id)), {
    followsAccount: false,
  });
  // Without them a wash could be paid for which there is no code.
  useRetryWhileMissing(combinations);
  const { data, loading } = combinations;
  return {
    invalidCombinationsByWashType: data && groupByWashType(data),
    loadingInvalidCombos: loading,
  };
}

const NO_BUCKET = -1;

function describe(codeBucketId: number) {
  const query = new DynamicSql('codeBucketWashType').setColumns(['add_on_ids', 'wash_type_external_id']);
  return query.addCondition(
    query.and([query.eq('inactive_code_combo', true), query.eq('code_bucket_id', codeBucketId)]),
  );
}

function groupByWashType(rows: CombinationRow[]) {
  const combinations: Record<string, number[][]> = {};
  for (const { wash_type_external_id, add_on_ids } of rows) {
    combinations[wash_type_external_id] ??= [];
    if (add_on_ids) combinations[wash_type_external_id].push(add_on_ids.map(Number));
  }
  return combinations;
}
