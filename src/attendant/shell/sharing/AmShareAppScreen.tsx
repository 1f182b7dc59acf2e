import { use, useState } from 'react';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useBrandingContext } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { GuestPhoneNumberSheet } from '@/features/wash-codes/buttons/GuestPhoneNumberSheet';
import { QrCode } from '@/features/wash-codes/symbols/QrCode';
import { BottomSheetContext, EkTitle, ZudButton, ZudContainer } from '@/ui';
import { useSendAppLink } from './useSendAppLink';

/** Customers scan here where they find the app, or have it texted to them. */
export function AmShareAppScreen() {
  const { info } = useBrandingContext();
  const { setContentAndOpenModal } = use(BottomSheetContext);
  const navigation = useAttendantAppNavigation();
  const { linkSending, sendAppLink } = useSendAppLink();
  const [lastPhoneNumber, setLastPhoneNumber] = useState<string>();

  if (!info?.onelink_url) {
    return (
      <SomethingWentWrongScreen customText="App OneLink URL not found. Please contact support if this issue persists." />
    );
  }

  const send = (phoneNumber: string) => {
    setLastPhoneNumber(phoneNumber);
    sendAppLink(phoneNumber).catch(() => {
      // Reported by the request. The buttons are free again.
    });
  };

  return (
    <ZudContainer flex={1} alignItems="center" justifyContent="center" gap={6} padding={6}>
      <EkTitle>Scan to Download</EkTitle>
      <QrCode value={info.onelink_url} size={200} />
      <ZudContainer width="100%" gap={4}>
        <ZudButton
          buttonType="outlined"
          colorType="primary"
          size="sm"
          fullWidth
          label={linkSending ? 'Sending...' : 'Send link to customer'}
          loading={linkSending}
          disabled={linkSending}
          onPress={() =>
            setContentAndOpenModal(
              <GuestPhoneNumberSheet onSubmit={send} defaultValue={lastPhoneNumber} submitButtonLabel="Send Link" />,
            )
          }
        />
        <ZudButton
          buttonType="filled"
          colorType="accent"
          size="sm"
          fullWidth
          label="Done"
          disabled={linkSending}
          onPress={() => navigation.navigate(EAttendantAppScreen.Home)}
        />
      </ZudContainer>
    </ZudContainer>
  );
}
