import { useWatch } from 'react-hook-form';
import { states } from '@/common';
import { type AccountVehicle, TEST_IDS, useBrandingContext } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { OCRScanLookupIconButton } from '@/features/vehicle-capture/OCRScanLookupIconButton';
import { useLicensePlateInputRules } from '@/features/vehicle-form/license-plate/useLicensePlateInputRules';
import {
  useSubmit,
  ZudButton,
  ZudButtonWide,
  ZudContainer,
  ZudFormCheckbox,
  ZudFormSelectInput,
  ZudFormTextInput,
  ZudKeyboardAwareScrollView,
  ZudTabletSpacingContainer,
} from '@/ui';
import type { PlateValues } from './PlateValues';

interface PlateDetailsFormProps {
  submitFormAction: (values: PlateValues) => unknown;
  /** Asks for at least one changed field. */
  checkIsDirty?: boolean;
  /** Goes on without the car. */
  handleSkip?: () => unknown;
  licensePlateNumberInitialValue?: string | null;
  licensePlateStateInitialValue?: string | null;
  loading: boolean;
  /** The car that is being changed. */
  currentVehicleId?: number | null;
  currentVehiclesOnAccount: AccountVehicle[];
  submitText?: string;
  goToScanLicensePlate: () => void;
}

export function PlateDetailsFormAttendantApp({
  submitFormAction,
  checkIsDirty = false,
  handleSkip,
  licensePlateNumberInitialValue,
  licensePlateStateInitialValue,
  loading,
  currentVehicleId,
  currentVehiclesOnAccount,
  submitText = 'Add Vehicle',
  goToScanLicensePlate,
}: PlateDetailsFormProps) {
  const { info } = useBrandingContext();
  const { currentLocation } = useLocationContext();
  const isWithoutPlate = !!useWatch({ name: 'does_not_have_license_plate' });
  const state: string | null | undefined = useWatch({ name: 'license_plate_state' });
  const { licensePlateStateRules, licensePlateNumberRules } = useLicensePlateInputRules({
    isRequired: true,
    licensePlateStateCurrentValue: state,
    currentVehicleId,
    accountVehicles: currentVehiclesOnAccount,
  });

  const submit = useSubmit<PlateValues>({
    checkIsDirty,
    disabled: loading,
    submitFormAction: ({ rfid_number, ...plate }) =>
      submitFormAction(
        isWithoutPlate
          ? { rfid_number, does_not_have_license_plate: true }
          : { ...plate, does_not_have_license_plate: false },
      ),
  });
  const isBusy = loading || submit.isBusy;

  return (
    <ZudKeyboardAwareScrollView
      footer={
        <ZudContainer fullWidth gap={2}>
          <ZudButtonWide
            {...submit.button}
            buttonType="filled"
            colorType="accent"
            label={submitText}
            loading={isBusy}
          />
          {handleSkip && (
            <ZudButton
              testID={TEST_IDS.PlateDetailsForm_EkButton_Skip}
              buttonType="text"
              fullWidth
              label="Skip Adding a Vehicle"
              loading={loading}
              disabled={isBusy}
              onPress={handleSkip}
            />
          )}
        </ZudContainer>
      }
    >
      <ZudTabletSpacingContainer padding={4} gap={4}>
        <OCRScanLookupIconButton onClick={goToScanLicensePlate} styles={{ alignSelf: 'flex-end' }} />
        {!isWithoutPlate && (
          <>
            <ZudFormSelectInput
              testID={TEST_IDS.PlateDetailsForm_FormRowSelect}
              name="license_plate_state"
              label="License Plate State"
              items={states}
              defaultValue={licensePlateStateInitialValue || currentLocation?.state__c}
              rules={licensePlateStateRules}
              iconLeft={{ name: 'map-marker-outline', testID: TEST_IDS.PlateDetailsForm_FormRowIcon }}
            />
            <ZudFormTextInput
              testID={TEST_IDS.PlateDetailsForm_FormRowInput_LicensePlateNum}
              name="license_plate_number"
              label="License Plate Number"
              placeholder="License Plate Number"
              autoCapitalize="characters"
              formatValue={toUpperCase}
              defaultValue={licensePlateNumberInitialValue}
              rules={licensePlateNumberRules}
              iconLeft={{ name: 'card-bulleted-outline' }}
              handleInputSubmit={submit.handleInputSubmit}
            />
            <ZudFormCheckbox name="is_temp_tag" label="Temporary Tag" />
          </>
        )}
        {info?.allow_memberships_for_vehicles_without_license_plates && (
          <ZudFormCheckbox name="does_not_have_license_plate" label="Does not have license plate" />
        )}
        {isWithoutPlate && (
          <ZudFormTextInput
            name="rfid_number"
            label="RFID Number"
            placeholder="RFID Number"
            autoCapitalize="characters"
            formatValue={toUpperCase}
            rules={{ required: 'Required' }}
            handleInputSubmit={submit.handleInputSubmit}
          />
        )}
      </ZudTabletSpacingContainer>
    </ZudKeyboardAwareScrollView>
  );
}

const toUpperCase = (text: string) => text.toUpperCase();
