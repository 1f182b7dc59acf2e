import { useFormContext } from 'react-hook-form';
import type { CustomerInfo } from '@/attendant/wizard/AttendantWizardContext';
import { formatToPhone } from '@/core';
import { EkFormValidation, ZudContainer, ZudFormTextInput } from '@/ui';

interface CustomerInfoFieldsProps {
  collectName: boolean;
  collectZipCode: boolean;
  customerInfo: CustomerInfo;
}

export function CustomerInfoFields({ collectName, collectZipCode, customerInfo }: CustomerInfoFieldsProps) {
  const { setFocus } = useFormContext();

  return (
    <ZudContainer gap={5}>
      {collectName && (
        <ZudFormTextInput
          name="name"
          label="Name"
          placeholder="Name"
          autoCapitalize="words"
          iconLeft={{ name: 'account-outline' }}
          defaultValue={customerInfo.name}
          rules={{ required: 'Required' }}
          handleInputSubmit={() => setFocus(collectZipCode ? 'zipCode' : 'phoneNumber')}
        />
      )}
      {collectZipCode && (
        <ZudFormTextInput
          name="zipCode"
          label="Zip Code"
          placeholder="#####"
          keyboardType="number-pad"
          iconLeft={{ name: 'map-marker-outline' }}
          defaultValue={customerInfo.zipCode}
          formatValue={text => text.replace(/\D/g, '')}
          rules={{ required: 'Required', pattern: EkFormValidation.ZIP_CODE_PATTERN }}
          handleInputSubmit={() => setFocus('phoneNumber')}
        />
      )}
      <ZudFormTextInput
        name="phoneNumber"
        label="Phone Number"
        placeholder="###-###-####"
        keyboardType="number-pad"
        iconLeft={{ name: 'phone-outline' }}
        defaultValue={customerInfo.phoneNumber}
        formatValue={formatToPhone}
        rules={{ required: 'Required', pattern: EkFormValidation.PHONE_PATTERN }}
      />
    </ZudContainer>
  );
}
