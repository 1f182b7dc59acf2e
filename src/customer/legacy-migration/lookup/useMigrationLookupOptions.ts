import { EConfigurableText } from '@/common';
import { useBrandingContext } from '@/core';
import type { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import type { MigrationParamList } from '@/customer/routes/MigrationParamList';
import { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';
import { EMigrationSearchOptions } from '@/features/legacy-migration/EMigrationSearchOptions';
import type { MemberLookupOption } from '@/features/legacy-migration/member-lookup/MemberLookupFormLayout';
import { useGetChipConfigurations } from '@/features/legacy-migration/member-lookup/useGetChipConfigurations';

/** That of the car from which the customer has come. */
export type KnownPlate = NonNullable<MigrationParamList[EMigrationScreens.MembershipLookup]>;

/** The ways in which the tenant lets customers look for their plan themselves. */
export function useMigrationLookupOptions({ licensePlateState, licensePlateNumber }: KnownPlate) {
  const rfidDynamicTextKey = EConfigurableText.PosMigrationRfidName;
  const chips = useGetChipConfigurations({ rfidDynamicTextKey });
  const offered = useBrandingContext().info?.pos_migration_search_options ?? '';

  const byPlate: MemberLookupOption = {
    name: EMemberLookupType.LicensePlate,
    chipConfig: chips[EMemberLookupType.LicensePlate],
    inputConfig: {
      stateInputName: 'licensePlateState',
      plateInputName: 'licensePlateNumber',
      defaultPlateState: licensePlateState,
      defaultPlateNumber: licensePlateNumber,
    },
  };
  const byTag: MemberLookupOption = {
    name: EMemberLookupType.AccountNumber,
    chipConfig: chips[EMemberLookupType.AccountNumber],
    inputConfig: { inputName: 'rfid', rfidDynamicTextKey },
  };

  return {
    lookupOptions: [
      ...(offered.includes(EMigrationSearchOptions.LicensePlate) ? [byPlate] : []),
      ...(offered.includes(EMigrationSearchOptions.RFID) ? [byTag] : []),
    ],
    hasSeveral: offered.includes(';'),
  };
}
