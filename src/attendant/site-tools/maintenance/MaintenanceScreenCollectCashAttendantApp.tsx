import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { ANSWER_LOST } from '@/attendant/cash/useMoveCash';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { useAttendantContext } from '@/attendant/staff/AttendantContext';
import { EEndpointType, EPicklistId, withDecimalPoint } from '@/common';
import { ConnectionError, TEST_IDS, useApi, useModal, useOnChange } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import {
  FormComponent,
  OTHER_PICKLIST_KEY,
  PickListValueDropdown,
  readAmount,
  useFetchPicklistValues,
  useFormSubmit,
  useOneAtATime,
  ZudButtonWide,
  ZudContainer,
  ZudFooter,
  ZudFormTextInput,
  ZudKeyboardAwareScrollContainer,
  ZudPage,
  ZudSelectableButtonList,
} from '@/ui';
import { useAttendantMaintenanceContext } from './AttendantMaintenanceContext';
import { EHardwareDeviceType, type HardwareDevice } from './HardwareDevice';
import { useAttendantMaintenanceModeNavigation } from './useAttendantMaintenanceModeNavigation';

enum EAmountOptions {
  ALL = 0,
  PARTIAL = 1,
  NONE = 2,
}

const AMOUNT_OPTIONS = [
  { value: EAmountOptions.ALL, label: 'All' },
  { value: EAmountOptions.PARTIAL, label: 'Partial' },
  { value: EAmountOptions.NONE, label: 'None' },
];

interface CollectedCash {
  /** In dollars, as typed. */
  amount?: string;
  removalReason: number;
  otherReason?: string;
}

/** Notes the cash that was taken out of a machine. */
export function MaintenanceScreenCollectCashAttendantApp() {
  const { selectedDevice } = useAttendantMaintenanceContext();
  if (!selectedDevice) return <SomethingWentWrongScreen />;
  return (
    <FormComponent shouldUnregister>
      <CollectCashForm device={selectedDevice} />
    </FormComponent>
  );
}

function CollectCashForm({ device }: { device: HardwareDevice }) {
  const navigation = useAttendantMaintenanceModeNavigation();
  const [amountOption, setAmountOption] = useState(EAmountOptions.ALL);
  const { save, isSaving } = useSaveWithdrawal(device, amountOption);
  const { trigger } = useFormContext<CollectedCash>();
  // What is missing shows as soon as it's needed.
  useOnChange(() => {
    if (amountOption === EAmountOptions.PARTIAL) trigger('amount');
  }, [amountOption]);
  const submit = useFormSubmit<CollectedCash>({ submitFormAction: save, checkIsDirty: false, disabled: isSaving });

  return (
    <ZudPage
      footer={{
        children: (
          <ZudFooter>
            <ZudContainer fullWidth gap={4}>
              <ZudButtonWide {...submit} buttonType="filled" colorType="accent" label="Save" loading={isSaving} />
              <ZudButtonWide
                buttonType="outlined"
                colorType="primary"
                label="Cancel"
                onPress={() => navigation.goBack()}
              />
            </ZudContainer>
          </ZudFooter>
        ),
      }}
    >
      <ZudKeyboardAwareScrollContainer>
        <ZudContainer
          testID={TEST_IDS.MaintenanceScreenCollectCashAttendantApp_ZudContainer_Ancestor}
          padding={4}
          gap={6}
        >
          <ZudContainer testID={TEST_IDS.MaintenanceScreenCollectCashAttendantApp_ZudContainer_AmountOptions}>
            <ZudSelectableButtonList
              buttons={AMOUNT_OPTIONS.map(option => ({ ...option, getKey: () => option.label }))}
              selectedValue={amountOption}
              onSelectButton={setAmountOption}
            />
          </ZudContainer>
          <ZudContainer testID={TEST_IDS.MaintenanceScreenCollectCashAttendantApp_ZudContainer_SelectAmount} gap={4}>
            {amountOption === EAmountOptions.PARTIAL && (
              <ZudFormTextInput
                name="amount"
                label="Enter Amount Below"
                placeholder="Amount"
                iconLeft={{ name: 'currency-usd' }}
                keyboardType="decimal-pad"
                disabled={isSaving}
                // Staff who type "1,250" don't mean $1.25: their text stays as it is, and is refused.
                rules={{ required: true, validate: amount => Number(readAmount(amount)) >= 1 }}
              />
            )}
            <PickListValueDropdown
              inputName="removalReason"
              label="Reason for opening"
              picklistId={EPicklistId.CashWithdrawalReasons}
              required="Please select a reason"
              submitting={isSaving}
              otherOptionTextInputConfig={{
                name: 'otherReason',
                label: 'Other Reason',
                placeholder: 'Reason',
                numberOfLines: 4,
              }}
            />
          </ZudContainer>
        </ZudContainer>
      </ZudKeyboardAwareScrollContainer>
    </ZudPage>
  );
}

function useSaveWithdrawal({ type, deviceId }: HardwareDevice, amountOption: EAmountOptions) {
  const { post } = useApi(EEndpointType.Attendant, 'cash-withdrawals');
  const { attendantZudContext } = useAttendantContext();
  const { showError } = useModal();
  const navigation = useAttendantMaintenanceModeNavigation();
  const reasons = useFetchPicklistValues(EPicklistId.CashWithdrawalReasons).data;
  const { isBusy: isSaving, run } = useOneAtATime();

  const save = ({ amount, removalReason, otherReason }: CollectedCash) => {
    const isOther = reasons?.find(({ id }) => id === removalReason)?.key === OTHER_PICKLIST_KEY;
    return run(() =>
      post('create', {
        amount: amountOption === EAmountOptions.PARTIAL && amount ? withDecimalPoint(amount) : null,
        reason_id: removalReason,
        // The text has a field only for the reason "other".
        reason_other: otherReason ?? (isOther ? '' : undefined),
        withdrawn_by_id: attendantZudContext?.mobileUser.external_id__c,
        cash_drawer_id: type === EHardwareDeviceType.CashDrawer ? deviceId : null,
        kiosk_id: type === EHardwareDeviceType.Kiosk ? deviceId : null,
        withdraw_all: amountOption === EAmountOptions.ALL,
      }).then(
        // Whoever has gone on meanwhile may be in the middle of a sale.
        () => navigation.isFocused() && navigation.navigate(EAttendantAppScreen.Home),
        // Reported by the request.
        error => showError(error instanceof ConnectionError ? ANSWER_LOST : 'Error saving cash withdrawal'),
      ),
    );
  };

  return { save, isSaving };
}
