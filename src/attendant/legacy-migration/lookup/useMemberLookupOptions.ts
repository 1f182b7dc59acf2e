import { useMigrationContextAttendantApp } from '@/attendant/acting-for/MigrationContextAttendantApp';
import { useAttendantWizardNavHelpers } from '@/attendant/acting-for/useAttendantWizardNavHelpers';
import { EConfigurableText } from '@/common';
import { useBrandingContext } from '@/core';
import { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';
import { EMigrationSearchOptions } from '@/features/legacy-migration/EMigrationSearchOptions';
import type { MemberLookupOption } from '@/features/legacy-migration/member-lookup/MemberLookupFormLayout';
import { useGetChipConfigurations } from '@/features/legacy-migration/member-lookup/useGetChipConfigurations';
import type { SearchedPlanParams } from '@/features/legacy-migration/search/SearchedPlanParams';

/** The ways in which staff look for an earlier plan. */
export function useMemberLookupOptions(known: SearchedPlanParams): MemberLookupOption[] {
  const rfidDynamicTextKey = EConfigurableText.PosMigrationRfidName;
  const chips = useGetChipConfigurations({ rfidDynamicTextKey });
  const { goToRFIDScan, goToMigrateViaLicensePlateScan } = useAttendantWizardNavHelpers();
  const { isMigrationOn } = useMigrationContextAttendantApp();
  const offered = useBrandingContext().info?.pos_migration_search_options ?? '';

  const hasPlate = offered.includes(EMigrationSearchOptions.LicensePlate);
  const hasRfid = offered.includes(EMigrationSearchOptions.RFID);
  // Whoever only looks plans up needs some way to do so.
  const hasBoth = !hasPlate && !hasRfid && !isMigrationOn;

  const byPerson: MemberLookupOption = {
    name: EMemberLookupType.UserInfo,
    chipConfig: chips[EMemberLookupType.UserInfo],
    inputConfig: { inputName: 'userInfo' },
  };
  const byPlate: MemberLookupOption = {
    name: EMemberLookupType.LicensePlate,
    chipConfig: chips[EMemberLookupType.LicensePlate],
    inputConfig: {
      stateInputName: 'licensePlateState',
      plateInputName: 'licensePlateNumber',
      defaultPlateState: known.licensePlateStateValue,
      defaultPlateNumber: known.licensePlateNumberValue,
      onScanPress: goToMigrateViaLicensePlateScan,
    },
  };
  const byTag: MemberLookupOption = {
    name: EMemberLookupType.AccountNumber,
    chipConfig: chips[EMemberLookupType.AccountNumber],
    inputConfig: {
      inputName: 'rfid',
      rfidDynamicTextKey,
      defaultValue: known.rfidValue,
      onScanPress: goToRFIDScan,
    },
  };
  return [byPerson, ...(hasPlate || hasBoth ? [byPlate] : []), ...(hasRfid || hasBoth ? [byTag] : [])];
}
