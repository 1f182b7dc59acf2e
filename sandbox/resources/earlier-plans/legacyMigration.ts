import { post, type Resource } from '@sandbox/resources/Resource';
import { EZudUserLegacyMigrationStatusId } from '@/common';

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
];
