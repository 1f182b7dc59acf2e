import { DynamicSql } from '@/common';
import { useDynamicApi } from '@/core';
import type { WashCode } from '@/features/activity/WashCode';
import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import type { ScannedCodeParams } from '@/features/wash-codes/code-screen/ScannedCodeCodeScreenGlobal';

/** The wash that a code stands for. */
export interface ScannedActivity {
  id: number;
  status_id: number;
  status_modified?: string | null;
  /** In cents. */
  tip_amount?: number | null;
  is_member__c?: boolean | null;
  code?: WashCode | null;
  vehicle?: { vehicle?: ScannedCodeParams['vehicle'] } | null;
  mobileUserActivityWashTypeAddOnAvailable?: { washTypeAddOnAvailable?: { addOn?: AddOn | null } | null }[] | null;
  washType?: { name?: string | null } | null;
  location?: { name?: string | null } | null;
  user?: { contact?: { name?: string | null } | null } | null;
}

export function useFetchActivityByCode() {
  const { dynamic } = useDynamicApi();
  return async (codeExternalId: string) => (await dynamic<ScannedActivity>(queryActivity(codeExternalId)))[0];
}

const queryActivity = (codeExternalId: string) =>
  new DynamicSql('mobileUserActivity', activity =>
    activity
      // Inner, or the wash of any other code would do.
      .addJoin('code', code =>
        code
          .setType('INNER')
          .addCondition(code.eq('external_id__c', codeExternalId))
          .addJoin('wash_type', washType => washType.setType('INNER')),
      )
      .addJoin('mobileUserActivityWashTypeAddOnAvailable', sold =>
        sold.setAlias('muawtaa').addJoin('washTypeAddOnAvailable', offer => offer.setAlias('wtaoa').addJoin('addOn')),
      )
      .addJoin('vehicle', history => history.setAlias('vehicleHistory').addJoin('vehicle'))
      .addJoin('washType')
      .addJoin('location')
      .addJoin('user', user => user.setType('INNER').addJoin('contact', contact => contact.setType('INNER'))),
  );
