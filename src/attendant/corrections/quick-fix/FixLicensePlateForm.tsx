import { useWatch } from 'react-hook-form';
import { states } from '@/common';
import { useLicensePlateInputRules } from '@/features/vehicle-form/license-plate/useLicensePlateInputRules';
import { withForm, ZudActionButton, ZudContainer, ZudFormSelectInput, ZudFormTextInput } from '@/ui';
import { ELicensePlateView, type QuickFix } from './useQuickFixLicensePlate';

type FixLicensePlateFormProps = Pick<
  QuickFix,
  'savedFormValues' | 'submitting' | 'setView' | 'handleLicensePlateSubmitted'
> & { onClose: () => void };

export const FixLicensePlateForm = withForm({}, Fields);

function Fields({
  savedFormValues,
  submitting,
  setView,
  handleLicensePlateSubmitted,
  onClose,
}: FixLicensePlateFormProps) {
  const { licensePlateStateRules, licensePlateNumberRules } = useLicensePlateInputRules({
    isRequired: true,
    licensePlateStateCurrentValue: useWatch({ name: 'licensePlateState' }),
  });

  return (
    <ZudContainer gap={4}>
      <ZudActionButton
        label="Scan vehicle plate"
        iconLeft="camera"
        mode="secondary-action-outlined"
        disabled={submitting}
        onPress={() => setView(ELicensePlateView.ScanLookup)}
      />
      <ZudFormSelectInput
        name="licensePlateState"
        label="License Plate State"
        items={states}
        defaultValue={savedFormValues.licensePlateState}
        rules={licensePlateStateRules}
        disabled={submitting}
      />
      <ZudFormTextInput
        name="licensePlateNumber"
        label="License Plate Number"
        autoCapitalize="characters"
        defaultValue={savedFormValues.licensePlateNumber}
        rules={licensePlateNumberRules}
        disabled={submitting}
      />
      <ZudActionButton
        label="Save"
        mode="principal-action"
        submitButtonConfig={{
          checkIsDirty: false,
          disabled: submitting,
          submitFormAction: ({ licensePlateNumber, licensePlateState }) =>
            handleLicensePlateSubmitted({ licensePlateNumber, licensePlateState }),
        }}
      />
      <ZudActionButton label="Back" mode="secondary-action-outlined" disabled={submitting} onPress={onClose} />
    </ZudContainer>
  );
}
