import { use } from 'react';
import { View } from 'react-native';
import { EAuthScreen, SignInContext, TEST_IDS, useBrandingContext } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useGetDeviceType, ZudButton, type ZudButtonProps, ZudDivider, ZudSpacer } from '@/ui';
import { useAppPreviewState } from './AppPreviewState';

/** The other ways into the app, where the tenant allows them. */
export function AdditionalLoginOptionButtons({ loading }: { loading: boolean }) {
  const allowsAttendants = useAllowsAttendants();
  const allowsGuests = useBrandingContext().info?.allow_guest_mode === true;
  const hasBoth = allowsAttendants && allowsGuests;
  if (!allowsAttendants && !allowsGuests) return null;

  return (
    <>
      <ZudSpacer height={16} />
      <View
        style={{
          alignSelf: 'stretch',
          // The labels reach to the sides of the form, their buttons beyond.
          marginHorizontal: hasBoth ? -24 : 0,
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: hasBoth ? 'space-between' : 'center',
        }}
      >
        {allowsAttendants && (
          <View style={{ flexShrink: 1 }}>
            <AttendantLoginButton disabled={loading} size="lg" />
          </View>
        )}
        {hasBoth && (
          <View style={{ height: 24 }}>
            <ZudDivider vertical />
          </View>
        )}
        {allowsGuests && (
          <View style={{ flexShrink: 1 }}>
            <AppPreviewButton disabled={loading} size="lg" />
          </View>
        )}
      </View>
    </>
  );
}

type OptionButtonProps = Pick<ZudButtonProps, 'disabled' | 'size'>;

export function AttendantLoginButton(props: OptionButtonProps) {
  const { navigateToScreen, setLogInCredentials } = use(SignInContext);
  return (
    <ZudButton
      buttonType="text"
      colorType="primary"
      label="Attendant Login"
      onPress={() => {
        // What a customer has typed would else be remembered as the attendant's.
        setLogInCredentials(undefined);
        navigateToScreen(EAuthScreen.AttendantPinLogin);
      }}
      {...props}
    />
  );
}

export function AppPreviewButton(props: OptionButtonProps) {
  const [, setAppPreview] = useAppPreviewState();
  return (
    <ZudButton
      testID={TEST_IDS.EmailAndPhoneLookup_AppPreviewButton_ContinueAsGuest}
      buttonType="text"
      colorType="primary"
      label="Continue as Guest"
      onPress={() => setAppPreview({ isAppPreview: true })}
      {...props}
    />
  );
}

/** Attendants sign in with a PIN, on the tablets that stand at a site. */
function useAllowsAttendants() {
  const { isTablet } = useGetDeviceType();
  const { currentLocation } = useLocationContext();
  const { enable_attendant_mode, allow_attendants_to_login_with_pin } =
    useBrandingContext().attendantModeConfiguration ?? {};

  return Boolean(isTablet && currentLocation && enable_attendant_mode && allow_attendants_to_login_with_pin);
}
