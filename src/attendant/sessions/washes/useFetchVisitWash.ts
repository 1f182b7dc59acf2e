import { DynamicSql, EMobileUserActivityStatusId } from '@/common';
import { useDynamicApi } from '@/core';

interface VisitWash {
  status_id?: EMobileUserActivityStatusId | null;
  stripe_invoice_id?: string | null;
  washType?: { name?: string | null; display_name?: string | null } | null;
}

/** What a visit has got, also where another tablet has sold it: its name, and the invoice that it is known to be paid by. */
export function useFetchVisitWash() {
  const { dynamic } = useDynamicApi();

  return async (activityId: string) => {
    const [wash] = await dynamic<VisitWash>(queryWash(activityId));
    const { display_name, name } = wash?.washType ?? {};
    const isPaid = wash?.status_id === Paid || wash?.status_id === Finished;
    return { name: display_name || name || 'a wash', invoiceId: (isPaid && wash.stripe_invoice_id) || undefined };
  };
}

const { Finished, Paid } = EMobileUserActivityStatusId;

const queryWash = (activityId: string) =>
  new DynamicSql('mobileUserActivity', activity =>
    activity
      .addCondition(activity.eq('external_id__c', activityId))
      .setColumns(['id', 'status_id', 'stripe_invoice_id'])
      .addJoin('washType')
      .setLimit(1),
  );
