import type { EConfigurableText } from '@/common';
import { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';
import { LICENSE_PLATE_LABEL } from './LicensePlateLookup';
import type { MemberLookupChip } from './MembershipLookupChips';
import { useRfidLabel } from './useRfidLabel';

/** The chips of all ways to look for a member. */
export function useGetChipConfigurations({ rfidDynamicTextKey }: { rfidDynamicTextKey: EConfigurableText }) {
  return {
    [EMemberLookupType.AccountNumber]: {
      name: EMemberLookupType.AccountNumber,
      label: useRfidLabel(rfidDynamicTextKey),
    },
    [EMemberLookupType.LicensePlate]: { name: EMemberLookupType.LicensePlate, label: LICENSE_PLATE_LABEL },
    [EMemberLookupType.VIN]: { name: EMemberLookupType.VIN, label: 'VIN' },
    [EMemberLookupType.UserInfo]: { name: EMemberLookupType.UserInfo, label: 'User Info' },
  } satisfies Record<EMemberLookupType, MemberLookupChip>;
}
