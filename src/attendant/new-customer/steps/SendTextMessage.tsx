import type { CreateCustomerConfig } from '@/attendant/new-customer/CreateCustomerConfig';
import { usePollSmsLog } from '@/attendant/new-customer/texting/usePollSmsLog';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EConfigurableText } from '@/common';
import { EkLoadingScreen, ELoaderOptions, useConfigurableText, useOnChange } from '@/core';
import { useGetDeviceType, ZudButtonWide, ZudContainer, ZudText } from '@/ui';
import { ECreateCustomerView } from './ECreateCustomerView';

interface SendTextMessageProps {
  config: CreateCustomerConfig['sendText'];
  timeTextSent?: string;
  setCurrentView: (view: ECreateCustomerView) => void;
}

/** Waits until the customer has texted their e-mail address. Staff can also type it in. */
export function SendTextMessage({ config, timeTextSent, setCurrentView }: SendTextMessageProps) {
  const { buttonKey, ...texts } = config;
  const { customerInfo, mergeCustomerInfo } = useAttendantWizardContext();
  const text = useConfigurableText();
  const Heading = useGetDeviceType().isTablet ? ZudText.H3 : ZudText.H5;
  const { reply } = usePollSmsLog({ phoneNumber: customerInfo.phoneNumber, timeTextSent });

  useOnChange(() => {
    if (!reply) return;
    mergeCustomerInfo({ email: reply });
    setCurrentView(ECreateCustomerView.EditEmail);
  }, [reply]);

  return (
    <AttendantWizardLayout
      {...texts}
      footerContent={
        <ZudButtonWide
          buttonType="filled"
          colorType="accent"
          label={text(buttonKey, 'Manually Enter Email')}
          onPress={() => setCurrentView(ECreateCustomerView.EditEmail)}
        />
      }
    >
      <ZudContainer flex={1} alignItems="center" padding={6} gap={4}>
        <ZudContainer height="60%" fullWidth>
          <EkLoadingScreen animationKey={ELoaderOptions.SmsLoader} />
        </ZudContainer>
        <Heading align="center">
          {text(EConfigurableText.AmWizardReceiveEmailResponseBody, 'Waiting for customer to respond with their email')}
        </Heading>
      </ZudContainer>
    </AttendantWizardLayout>
  );
}
