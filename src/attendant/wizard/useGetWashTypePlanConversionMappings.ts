import { DynamicSql } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';

/** A plan that whoever wants this wash may take instead. */
export interface WashTypePlanConversionMapping {
  wash_type_id: string;
  product_id: number;
}

export function useGetWashTypePlanConversionMappings(washTypeExtIds?: string[]) {
  const { dynamic } = useDynamicApi();
  const { data, loading } = useFetchDataByKey(
    washTypeExtIds?.length ? washTypeExtIds.join() : null,
    () => dynamic<WashTypePlanConversionMapping>(describe(washTypeExtIds ?? [])),
    { followsAccount: false },
  );
  return { washTypePlanConversionMappings: data ?? (washTypeExtIds?.length ? undefined : NO_MAPPINGS), loading };
}

const NO_MAPPINGS: WashTypePlanConversionMapping[] = [];

function describe(washTypeExtIds: string[]) {
  return new DynamicSql('washTypePlanUpsellMappings', query =>
    query
      .addCondition(query.in('wash_type_id', washTypeExtIds))
      .addJoin('washType', washType => washType.addCondition(washType.eq('is_active', true))),
  );
}
