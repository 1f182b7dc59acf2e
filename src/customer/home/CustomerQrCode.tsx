import { use, useState } from 'react';
import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { ApiContext, useConfigurableText } from '@/core';
import { UserAuthQRCode } from '@/customer/money-wallet/UserAuthQRCode';
import { UserContextProvider, useUserContext } from '@/customer/user/UserContext';
import { ZudFab, ZudModal } from '@/ui';

/** A button over the home screen that shows who the customer is. */
export function CustomerQrCode() {
  const api = use(ApiContext);
  const user = useUserContext();
  const text = useConfigurableText();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const title = text(EConfigurableText.CustomerQrCodeHomeScreenHeader, 'Your QR Code');

  return (
    <>
      <ZudFab
        icon="qrcode"
        buttonType="filled"
        colorType="primary"
        size="xl"
        positionLocation={{ location: 'bottom-right', spacing: 4 }}
        accessibilityLabel={title}
        onPress={() => setIsOpen(true)}
      />
      <ZudModal
        visible={isOpen}
        onDismiss={close}
        header={{
          titleText: title,
          onClose: close,
          accessibilityLabels: {
            row: 'Customer QR Code Modal View',
            title: 'Customer QR Code Home Screen Header - Your QR Code',
          },
        }}
        width="full"
        bottomSheetConfig={{ showBottomSheetOnMobile: false }}
        padding={4}
      >
        {/* A modal stands outside the session that the code is for. */}
        <ApiContext value={api}>
          <UserContextProvider value={user}>
            <View role="group" accessibilityLabel="User Auth QR Code" style={{ alignItems: 'center' }}>
              <UserAuthQRCode size={220} />
            </View>
          </UserContextProvider>
        </ApiContext>
      </ZudModal>
    </>
  );
}
