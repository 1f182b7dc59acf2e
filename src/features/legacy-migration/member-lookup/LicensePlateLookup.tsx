import { compactPlate, states } from '@/common';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useGetDeviceType, ZudContainer, ZudFormSelectInput } from '@/ui';
import { LookupTextInput } from './LookupTextInput';
import { MemberInputLookupLayout } from './MemberInputLookupLayout';
import type { SetFormValue } from './SetFormValue';

interface LicensePlateLookupProps {
  stateInputName: string;
  plateInputName: string;
  /** The state of the site at which the customer is, unless given. */
  defaultPlateState?: string;
  defaultPlateNumber?: string;
  onScanPress?: () => void;
  onChange: SetFormValue;
}

export function LicensePlateLookup({
  stateInputName,
  plateInputName,
  defaultPlateState,
  defaultPlateNumber,
  onScanPress,
  onChange,
}: LicensePlateLookupProps) {
  const { currentLocation } = useLocationContext();
  // Side by side they leave the customers who are found enough room, also in a dialog.
  const { isTablet } = useGetDeviceType();
  const share = isTablet ? 1 : undefined;

  return (
    <MemberInputLookupLayout onScanPress={onScanPress}>
      <ZudContainer flexDirection={isTablet ? 'row' : 'column'} gap={4}>
        <ZudContainer flex={share}>
          <ZudFormSelectInput
            name={stateInputName}
            defaultValue={defaultPlateState || currentLocation?.state__c}
            items={states}
            label="License Plate State"
            iconLeft={{ name: 'map-marker-outline' }}
            iconRight={{ name: 'map-marker', color: 'accent' }}
          />
        </ZudContainer>
        <ZudContainer flex={share}>
          <LookupTextInput
            inputName={plateInputName}
            defaultValue={defaultPlateNumber}
            onChange={onChange}
            label={LICENSE_PLATE_LABEL}
            icon="card-bulleted-outline"
            rules={{ required: true, validate: plate => !!compactPlate(plate) }}
            isUpperCase
          />
        </ZudContainer>
      </ZudContainer>
    </MemberInputLookupLayout>
  );
}

export const LICENSE_PLATE_LABEL = 'License Plate';
