import { formatDisplayNameFromFirstLast } from '@/common';
import type { FoundPosPlan } from '@/features/legacy-migration/PosPlan';

export function useMigrationMembershipFoundName({ customer }: Pick<FoundPosPlan, 'customer'>) {
  return { name: formatDisplayNameFromFirstLast(customer?.first_name, customer?.last_name, 'Member') };
}
