import { DynamicSql } from '@/common';
import { useDynamicApi } from '@/core';

interface VisitWash {
  washType?: { name?: string | null; display_name?: string | null } | null;
  code?: { stripe_invoice_id?: string | null } | null;
}

/** What a visit has got, also where another tablet has sold it: its name, and the invoice that has paid for it. */
export function useFetchVisitWash() {
  const { dynamic } = useDynamicApi();

  return async (activityId: string) => {
    const [wash] = await dynamic<VisitWash>(queryWash(activityId));
    const { display_name, name } = wash?.washType ?? {};
    return { name: display_name || name || 'a wash', invoiceId: wash?.code?.stripe_invoice_id };
  };
}

const queryWash = (activityId: string) =>
  new DynamicSql('mobileUserActivity', activity =>
    activity.addCondition(activity.eq('external_id__c', activityId)).addJoin('washType').addJoin('code').setLimit(1),
  );
