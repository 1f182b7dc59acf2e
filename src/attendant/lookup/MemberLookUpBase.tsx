import { useFormContext } from 'react-hook-form';
import { EConfigurableText } from '@/common';
import { useBrandingContext } from '@/core';
import { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';
import {
  MemberLookupFormLayout,
  type MemberLookupOption,
} from '@/features/legacy-migration/member-lookup/MemberLookupFormLayout';
import { useGetChipConfigurations } from '@/features/legacy-migration/member-lookup/useGetChipConfigurations';
import { ZudContainer } from '@/ui';
import type { MemberLookupListProps } from './results/MemberLookupSearchResults';
import {
  MemberLookUpLicensePlateResults,
  MemberLookUpUserInfoResults,
  MemberLookupRfidResults,
  MemberLookupVinResults,
} from './results/memberLookupLists';
import { useField } from './results/useMemberLookups';

const { AccountNumber, LicensePlate, UserInfo, VIN } = EMemberLookupType;

export interface MemberLookUpBaseProps extends MemberLookupListProps {
  /** Each opens a scan. Without the last one nobody is looked for by their tag. */
  onLicensePlateScanPress?: () => void;
  onVinScanPress?: () => void;
  onRFIDScanPress?: () => void;
  /** What is looked for at first. */
  defaultMemberEmailNameOrPhone?: string;
}

/** Finds customers by what they say, or by their car. It stands in a form. */
export function MemberLookUpBase({
  onLicensePlateScanPress,
  onVinScanPress,
  onRFIDScanPress,
  defaultMemberEmailNameOrPhone,
  ...list
}: MemberLookUpBaseProps) {
  const { setValue } = useFormContext();
  const { info } = useBrandingContext();
  const chips = useGetChipConfigurations({ rfidDynamicTextKey: EConfigurableText.RfidTag });
  const type = useField('type');
  const Results = RESULTS[type as EMemberLookupType];

  const options: MemberLookupOption[] = [
    {
      name: UserInfo,
      chipConfig: chips[UserInfo],
      inputConfig: { inputName: 'userInfo', defaultValue: defaultMemberEmailNameOrPhone || undefined },
    },
    {
      name: LicensePlate,
      chipConfig: chips[LicensePlate],
      inputConfig: {
        stateInputName: 'licensePlateState',
        plateInputName: 'licensePlateNumber',
        onScanPress: onLicensePlateScanPress,
      },
    },
    {
      name: VIN,
      chipConfig: chips[VIN],
      inputConfig: { inputName: 'vin', onScanPress: info?.capture_vin_on_vehicle ? onVinScanPress : undefined },
    },
  ];
  if (onRFIDScanPress) {
    options.push({
      name: AccountNumber,
      chipConfig: chips[AccountNumber],
      inputConfig: {
        inputName: 'rfid',
        onScanPress: onRFIDScanPress,
        rfidDynamicTextKey: EConfigurableText.RfidTag,
        hideHelperText: true,
      },
    });
  }

  return (
    <ZudContainer gap={2}>
      <MemberLookupFormLayout lookupOptions={options} defaultTab={UserInfo} onChange={setValue} />
      {Results && <Results {...list} />}
    </ZudContainer>
  );
}

const RESULTS = {
  [UserInfo]: MemberLookUpUserInfoResults,
  [LicensePlate]: MemberLookUpLicensePlateResults,
  [VIN]: MemberLookupVinResults,
  [AccountNumber]: MemberLookupRfidResults,
};
