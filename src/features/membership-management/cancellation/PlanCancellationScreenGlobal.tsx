import { FormComponent, useFetchDataDynamic } from '@/ui';
import { CancellationForm } from './CancellationForm';
import type { Cancellation } from './useSubmitCancellation';

interface PlanCancellationScreenGlobalProps extends Cancellation {
  /** A plan whose term was paid at once can't be kept any more once it is cancelled. */
  isPrepaidTermReactivateRestricted?: boolean;
}

/** Asks a member why they want to leave. */
export function PlanCancellationScreenGlobal(props: PlanCancellationScreenGlobalProps) {
  const { data, loading } = useFetchDataDynamic<{ id: number; value: string }>('picklistValue', CANCELLATION_REASONS);
  const reasons = (data ?? []).map(({ id, value }, key) => ({ key, label: value, value: id }));

  return (
    <FormComponent shouldUnregister>
      <CancellationForm {...props} cancelationReasons={reasons} asksForReason={loading || reasons.length > 0} />
    </FormComponent>
  );
}

const CANCELLATION_REASONS: Parameters<typeof useFetchDataDynamic>[1] = {
  alias: 'picklist_value',
  joins: [{ relation: 'picklist' }],
  condition: {
    operator: 'AND',
    conditions: [
      { left: { column: 'name', alias: 'picklist_value_picklist' }, operator: 'EQ', right: 'Cancellation Reasons' },
      { left: { column: 'active' }, operator: 'EQ', right: true },
    ],
  },
  orderBys: [{ column: 'ordinal', direction: 'ASC' }],
};
