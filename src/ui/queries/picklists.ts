import type { EPicklistId } from '@/common';
import { useRetryWhileMissing } from '@/core';
import { useFetchDataDynamic } from './dynamicQueries';

/** The key of the answer that asks for a text. */
export const OTHER_PICKLIST_KEY = 'OTHER';

export type PicklistValue = {
  id: number;
  /** What the user reads. */
  value: string;
  key: string | null;
  picklist_id: EPicklistId;
  active: boolean;
  ordinal: number;
};

/** The values of a list that can be chosen at present, in their order. */
export function useFetchPicklistValues(picklistId: EPicklistId) {
  const loader = useFetchDataDynamic<PicklistValue>(
    'picklistValue',
    {
      condition: {
        operator: 'AND',
        conditions: [
          { left: { column: 'picklist_id' }, operator: 'EQ', right: picklistId },
          { left: { column: 'active' }, operator: 'EQ', right: true },
        ],
      },
      orderBys: [{ column: 'ordinal', direction: 'ASC' }],
    },
    { followsAccount: false },
  );
  // Without its values a required choice would hold up the whole form.
  useRetryWhileMissing(loader);
  return loader;
}

/** The same as items of a select. */
export function useFetchPicklistDropdownValues(picklistId: EPicklistId) {
  const values = useFetchPicklistValues(picklistId);
  const items = (values.data ?? []).map(({ id, value, key }) => ({ label: value, value: id, key }));
  return { ...values, items };
}
