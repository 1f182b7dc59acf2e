import { use } from 'react';
import { View } from 'react-native';
import { SignInContext, useModal, useOnChange } from '@/core';
import { AttendantPinInputTemplate } from '@/features/attendant-pin/AttendantPinInputTemplate';
import { ForgotPinButtonWithModal } from '@/features/attendant-pin/ForgotPinButtonWithModal';
import { useAttendantPinLogin } from '@/features/attendant-pin/useAttendantPinLogin';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { EkBanner, useGetDeviceType, withForm, ZudButtonWide, ZudContainer, ZudScrollContainer, ZudSpacer } from '@/ui';

/** Attendants sign in with a PIN on the tablet of their site. */
export const AttendantPinLogin = withForm({}, PinScreen);

function PinScreen() {
  const { previousScreen, setAuthScreen } = use(SignInContext);
  const { pinLength, loading, attendantPinLoginTitle, attendantPinLoginSubtitle, signIn } = useAttendantPinLogin();
  const { isTablet } = useGetDeviceType();
  const goBack = () => setAuthScreen(previousScreen);
  useMissingPinLengthError(!pinLength);

  return (
    <ZudContainer flex={1} backgroundColor="white">
      <PreNavHeader title="Attendant Login" backAction={goBack} disableBackButton={loading} />
      {Boolean(pinLength) && (
        <ZudScrollContainer alignItems="center" justifyContent="center" flexGrow={1} padding={5}>
          <EkBanner />
          <ZudSpacer height={isTablet ? 32 : 24} />
          <AttendantPinInputTemplate
            title={attendantPinLoginTitle}
            subtitle={attendantPinLoginSubtitle}
            pinLength={pinLength ?? 0}
            formName="attendantPin"
            onSubmit={signIn}
          />
          <ZudSpacer height={isTablet ? 32 : 24} />
          <View style={{ width: '100%', maxWidth: 400 }}>
            <ZudButtonWide
              buttonType="outlined"
              colorType="primary"
              size="lg"
              label="Cancel"
              disabled={loading}
              onPress={goBack}
            />
          </View>
          <ZudSpacer height={8} />
          <ForgotPinButtonWithModal loading={loading} />
        </ZudScrollContainer>
      )}
    </ZudContainer>
  );
}

function useMissingPinLengthError(isMissing: boolean) {
  const { showError } = useModal();
  useOnChange(() => {
    if (isMissing) showError('Attendant PIN configuration is not set. Please contact support.');
  }, [isMissing]);
}
