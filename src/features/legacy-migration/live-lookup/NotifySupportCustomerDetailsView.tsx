import { formatToPhone, TEST_IDS } from '@/core';
import { AUTOFILL } from '@/features/sign-in/autofill';
import { EkFormValidation, ZudActionButtonList, ZudContainer, ZudDivider, ZudFormTextInput } from '@/ui';
import { COLLECT_CUSTOMER_INFORMATION } from './COLLECT_CUSTOMER_INFORMATION';
import type { CustomerDetails } from './CustomerDetails';
import { LiveLookupMessage } from './LiveLookupMessage';

interface NotifySupportCustomerDetailsViewProps {
  headerText?: string;
  subheaderText?: string;
  notifyButtonLabel?: string;
  cancelButtonLabel?: string;
  loading: boolean;
  onNotify?: (customer: CustomerDetails) => void;
  onCancel: () => void;
}

/** Needs the modal's form around it. */
export function NotifySupportCustomerDetailsView({
  headerText,
  subheaderText,
  notifyButtonLabel,
  cancelButtonLabel,
  loading,
  onNotify,
  onCancel,
}: NotifySupportCustomerDetailsViewProps) {
  return (
    <ZudContainer testID={TEST_IDS.LiveLookupAccountNotFoundModalNotifySupportView_ZudContainer_Ancestor} gap={4}>
      <LiveLookupMessage header={headerText || 'Notify Support'} body={subheaderText || COLLECT_CUSTOMER_INFORMATION} />
      <ZudContainer>
        <ZudFormTextInput
          name="customer_name"
          label="Customer Name"
          autoCapitalize="words"
          disabled={loading}
          rules={{ required: true }}
        />
        <ZudFormTextInput
          name="customer_phone_number"
          label="Customer Phone Number"
          keyboardType="number-pad"
          formatValue={formatToPhone}
          disabled={loading}
          rules={{ required: true, pattern: EkFormValidation.PHONE_PATTERN }}
        />
        <ZudFormTextInput
          name="customer_email"
          label="Customer Email"
          keyboardType={AUTOFILL.email.keyboardType}
          autoCapitalize="none"
          disabled={loading}
          rules={{ required: true, pattern: EkFormValidation.EMAIL_PATTERN }}
        />
      </ZudContainer>
      <ZudDivider />
      <ZudContainer testID={TEST_IDS.LiveLookupAccountNotFoundModalNotifySupportView_ZudContainer_BtnList}>
        <ZudActionButtonList
          actions={[
            {
              label: notifyButtonLabel || 'Notify',
              mode: 'principal-action',
              loading,
              disabled: loading,
              submitButtonConfig: { submitFormAction: values => onNotify?.(values as CustomerDetails) },
            },
            {
              label: cancelButtonLabel || 'Cancel',
              mode: 'secondary-action-outlined',
              disabled: loading,
              onPress: onCancel,
            },
          ]}
        />
      </ZudContainer>
    </ZudContainer>
  );
}
