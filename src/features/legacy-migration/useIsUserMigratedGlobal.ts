import type { DynamicQuery } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';
import type { AdditionalPosPlan } from './PosPlan';

/** Whether a user has brought a plan of the earlier point-of-sale system along, and which others wait there for them. */
export function useIsUserMigratedGlobal(userId?: string | null) {
  const { dynamic } = useDynamicApi();
  const { data, loading, reload } = useFetchDataByKey(
    userId || null,
    id => dynamic<MigratedUser>('users', queryMigratedPlans(id)),
    // The user may look at any of their accounts.
    { followsAccount: false },
  );

  const additionalPlansImported = selectAdditionalPlans(data?.[0]);

  return {
    isUserMigrated: Boolean(data?.length),
    isUserMigratedLoading: loading,
    /** Answers the other plans that wait. It never fails: then they are what they were. */
    refreshIsUserMigrated: () =>
      reload().then(
        users => selectAdditionalPlans(users?.[0]),
        () => additionalPlansImported,
      ),
    additionalPlansImported,
  };
}

interface MigratedUser {
  posPlansMigrated: { posPlan?: { posCustomer?: { posPlans: AdditionalPosPlan[] } | null } | null }[];
}

function queryMigratedPlans(userId: string): DynamicQuery {
  return {
    columns: ['external_id__c'],
    condition: { left: { column: 'external_id__c' }, operator: 'EQ', right: userId },
    joins: [
      {
        relation: 'posPlansMigrated',
        type: 'INNER',
        columns: ['zud_user_id'],
        joins: [
          {
            relation: 'posPlan',
            type: 'INNER',
            columns: ['pos_plan_id'],
            joins: [
              {
                relation: 'posCustomer',
                type: 'INNER',
                columns: ['pos_customer_id'],
                joins: [
                  {
                    relation: 'posPlans',
                    type: 'INNER',
                    columns: ['pos_plan_id', 'rfid', 'license_plate_number', 'license_plate_state', 'canceled'],
                    joins: [{ relation: 'posMigrated', type: 'LEFT', columns: ['id'] }],
                  },
                ],
              },
            ],
          },
        ],
      },
    ],
  };
}

/** Of the same members of the earlier system, what neither has come along nor was given up. */
function selectAdditionalPlans(user?: MigratedUser): AdditionalPosPlan[] {
  const plans = (user?.posPlansMigrated ?? [])
    .flatMap(({ posPlan }) => posPlan?.posCustomer?.posPlans ?? [])
    .filter(({ posMigrated, canceled }) => !posMigrated && !canceled);
  return plans.filter((plan, place) => plans.findIndex(other => other.pos_plan_id === plan.pos_plan_id) === place);
}
