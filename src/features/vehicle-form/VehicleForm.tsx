import { type PropsWithChildren, type ReactNode, use, useEffect } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS, useModal, useToRef } from '@/core';
import {
  type FormOperations,
  OldZudFooter,
  OptionsList,
  useFormComponentSubmit,
  withProviders,
  ZudSpacer,
  ZudWideFormSubmitButton,
} from '@/ui';
import { EvoxDataContext } from './data/EvoxDataContext';
import { useVehicleFormInitialOptions, type VehicleFormOptions } from './rows/useVehicleFormInitialOptions';
import { toFormValues } from './state/toFormValues';
import { useVehicleFormRegisterNonCustomFields } from './state/useVehicleFormRegisterNonCustomFields';
import { useVehicleFormContext } from './state/VehicleFormContext';
import { VehicleFormProviderFormContextProvider } from './state/VehicleFormProviderFormContextProvider';
import type { VehicleFormValues } from './VehicleFormValues';
import { VehicleFormVehiclePhoto } from './VehicleFormVehiclePhoto';

type VehicleFormProps = PropsWithChildren<
  Omit<VehicleFormOptions, 'currentVehicleId'> & {
    /** A failure is shown, and the values stay. */
    handleSubmit: (values: VehicleFormValues, form: FormOperations<VehicleFormValues>) => Promise<unknown>;
    submitText?: string;
    /** Shown for a failure without words of its own. */
    errorMessage?: string;
    /** Asks for at least one changed field; on by default. */
    checkIsDirty?: boolean;
    /** The vehicle that is being changed. */
    vehicleId?: number | null;
    hideVehicleImage?: boolean;
    garageGrowingModal?: ReactNode;
    style?: StyleProp<ViewStyle>;
  }
>;

/**
 * The form in which vehicles are entered and changed, in both apps. It opens on the values given to
 * `setVehicleInitialValues`. The children stand below its button.
 */
export const VehicleForm = withProviders(VehicleFormProviderFormContextProvider)(Form);

function Form({
  handleSubmit: submitAction,
  submitText,
  errorMessage: defaultErrorMessage,
  checkIsDirty,
  vehicleId: currentVehicleId,
  hideVehicleImage = false,
  garageGrowingModal,
  style,
  children,
  ...options
}: VehicleFormProps) {
  const { showError } = useModal();
  const { handleSubmit, loading } = useFormComponentSubmit({ submitAction, defaultErrorMessage, showError });
  const rows = useVehicleFormInitialOptions({ ...options, currentVehicleId });
  useVehicleFormRegisterNonCustomFields(options.isChargePerVehicle);
  useForgetVehicleOnUnmount();

  return (
    <View style={{ flex: 1, width: '100%' }}>
      <ScrollView contentContainerStyle={[{ flexGrow: 1 }, style]}>
        <OptionsList testID={TEST_IDS.VehicleForm_OptionsList} options={rows} />
        {!hideVehicleImage && <VehicleFormVehiclePhoto />}
        {garageGrowingModal}
      </ScrollView>
      <OldZudFooter>
        <ZudWideFormSubmitButton<VehicleFormValues>
          testID={TEST_IDS.VehicleForm_FormSubmitButton}
          label={submitText || 'Submit'}
          size="md"
          loading={loading}
          disabled={loading}
          checkIsDirty={checkIsDirty}
          submitFormAction={handleSubmit}
        />
        {children && (
          <>
            <ZudSpacer height={3} />
            {children}
          </>
        )}
      </OldZudFooter>
    </View>
  );
}

/** The next form begins with what its opener gives it. That may have been given by now. */
function useForgetVehicleOnUnmount() {
  const { isStillOpen, setVehicleInitialValues } = use(EvoxDataContext);
  const { reset } = useVehicleFormContext();
  const forget = useToRef(() => {
    if (!isStillOpen()) return;
    reset(toFormValues(), { keepFieldsRef: true });
    setVehicleInitialValues(undefined, true);
  });
  useEffect(() => () => forget.current(), [forget]);
}
