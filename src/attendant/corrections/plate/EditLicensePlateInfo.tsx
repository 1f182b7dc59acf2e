import { useFormContext, useWatch } from 'react-hook-form';
import { states } from '@/common';
import { type AccountVehicle, useOnChange } from '@/core';
import type { LicensePlate } from '@/features/garage/useAddVehicleByAccountId';
import { useLicensePlateInputRules } from '@/features/vehicle-form/license-plate/useLicensePlateInputRules';
import { withForm, ZudContainer, ZudFormSelectInput, ZudFormTextInput, ZudText, ZudWideFormSubmitButton } from '@/ui';

interface EditLicensePlateInfoProps {
  header: string;
  licensePlateState?: string | null;
  licensePlateNumber?: string | null;
  /** A plate that one of these has is refused. */
  accountVehicles?: AccountVehicle[];
  onSubmit: (plate: { license_plate_state: string; license_plate_number: string }) => unknown;
  onSubmitLoading: boolean;
}

/** Asks for a plate, which starts as the cameras have read it. */
export const EditLicensePlateInfo = withForm({}, EditLicensePlateInfoForm);

function EditLicensePlateInfoForm({
  header,
  licensePlateState,
  licensePlateNumber,
  accountVehicles,
  onSubmit,
  onSubmitLoading,
}: EditLicensePlateInfoProps) {
  const { trigger } = useFormContext();
  const state = useWatch({ name: 'license_plate_state', defaultValue: licensePlateState });
  const { licensePlateStateRules, licensePlateNumberRules } = useLicensePlateInputRules({
    isRequired: true,
    licensePlateStateCurrentValue: state,
    accountVehicles,
  });

  // A plate that can't stay as it was read says why at once.
  useOnChange(() => {
    if (licensePlateNumber) trigger('license_plate_number');
  }, [accountVehicles?.length]);

  return (
    <ZudContainer gap={4}>
      <ZudText.BodyMd color="text">{header}</ZudText.BodyMd>
      <ZudFormSelectInput
        name="license_plate_state"
        label="License Plate State"
        items={states}
        defaultValue={licensePlateState}
        rules={licensePlateStateRules}
        disabled={onSubmitLoading}
      />
      <ZudFormTextInput
        name="license_plate_number"
        label="License Plate Number"
        autoCapitalize="characters"
        formatValue={text => text.toUpperCase()}
        defaultValue={licensePlateNumber}
        rules={licensePlateNumberRules}
        disabled={onSubmitLoading}
      />
      <ZudWideFormSubmitButton
        label="Confirm"
        checkIsDirty={false}
        disabled={onSubmitLoading}
        loading={onSubmitLoading}
        submitFormAction={({ license_plate_state, license_plate_number }: LicensePlate) =>
          onSubmit({
            license_plate_state: (license_plate_state ?? '').toUpperCase(),
            license_plate_number: (license_plate_number ?? '').toUpperCase(),
          })
        }
      />
    </ZudContainer>
  );
}
