import { EFindPlanResultStatus, EFindPosPlanResultFailReason, EZudUserLegacyMigrationStatusId } from '@/common';
import { post, type Resource } from './Resource';

/** Moves the membership of the operator's earlier system along with its user. */
export const legacyMigration: Resource = [
  post(
    'user/zud-legacy-migration/check-can-migrate',
    {},
    ({ user }) => user.zud_user_legacy_migration_status_id === EZudUserLegacyMigrationStatusId.NOT_MIGRATED,
  ),

  post('user/zud-legacy-migration/migrate', { locationId: 'text' }, ({ user }) => {
    user.zud_user_legacy_migration_status_id = null;
  }),

  post(
    'user/pos-migration/find-plan-by-license-plate',
    { 'licensePlateNumber?': 'text', 'licensePlateState?': 'text', 'locationId?': 'text' },
    ({ data, body }) => {
      const plan = data.posPlans.find(
        ({ license_plate_number, license_plate_state }) =>
          license_plate_number === body.licensePlateNumber && license_plate_state === body.licensePlateState,
      );
      return plan
        ? { status: EFindPlanResultStatus.Success, plan }
        : { status: EFindPlanResultStatus.Fail, reason: EFindPosPlanResultFailReason.NotFound };
    },
  ),
];
