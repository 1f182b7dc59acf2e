import { use, useState } from 'react';
import { EEndpointType, ELogInResult, EUserStatusType } from '@/common';
import { AuthContext, ErrorUtility, useApi, useAuthUtilities, useBrandingContext, useModal } from '@/core';
import { useUniqueDeviceIdContext } from '@/features/device/UniqueDeviceIdContext';
import { useLocationContext } from '@/features/locations/LocationContext';
import { deviceName } from '@/sdk/device';
import type { ZudKeypadSubmitResult } from '@/ui';
import { useAttendantPinLoginDynamicText } from './useAttendantPinLoginDynamicText';

/** Signs the owner of a PIN in, in place of whoever is signed in. The server knows whose PIN it is at this site. */
export function useAttendantPinLogin() {
  const { loggedIn, logOut, logInWithPin } = use(AuthContext);
  const { setUserBeforeAuth, logSuccessfulLogin } = useAuthUtilities();
  const { showLoadingWithText, showError, close } = useModal();
  const pinLength = useBrandingContext().attendantModeConfiguration?.pin_length;
  const { attendantPinLoginTitle, attendantPinLoginSubtitle, attendantPinInvalidText } =
    useAttendantPinLoginDynamicText({ pinLength });
  const findOwner = useFindPinOwner();
  const [loading, setLoading] = useState(false);

  const logInAs = async (email: string, pin: string) => {
    setUserBeforeAuth({
      email,
      hasAuthId: true,
      hasUserId: true,
      hasPassword: true,
      userAuthStatus: EUserStatusType.CONFIRMED,
    });
    if (loggedIn) await logOut();
    const result = await logInWithPin(email, pin);
    if (result !== ELogInResult.Success) throw new Error(`The PIN sign-in was refused: ${result}`);
    logSuccessfulLogin();
  };

  const logInOwner = async (pin: string): Promise<ZudKeypadSubmitResult> => {
    const email = await findOwner(pin);
    if (email) await logInAs(email, pin);
    close();
    return email ? { success: true } : { success: false, errorMessage: attendantPinInvalidText };
  };

  const signIn = (pin: string) => {
    setLoading(true);
    showLoadingWithText('Authenticating...');
    return logInOwner(pin)
      .catch((error: unknown) => {
        ErrorUtility.captureError(error);
        showError(FAILURE);
        return { success: false, errorMessage: FAILURE };
      })
      .finally(() => setLoading(false));
  };

  return { loading, pinLength, attendantPinLoginTitle, attendantPinLoginSubtitle, signIn };
}

const FAILURE = 'Something went wrong. Please contact support.';

/** Gives the e-mail of the attendant with that PIN, if it is one. */
function useFindPinOwner() {
  const { post } = useApi(EEndpointType.Anonymous, 'pin-login');
  const { getUniqueDeviceIdAsync } = useUniqueDeviceIdContext();
  const { currentLocation } = useLocationContext();

  return async (pin: string) => {
    const answer = await post<PinAnswer>('validate-pin', {
      locationId: currentLocation?.external_id__c,
      deviceId: await getUniqueDeviceIdAsync(),
      deviceName: deviceName ?? 'Unknown',
      pin,
    });
    return answer?.isValid ? answer.userEmail : undefined;
  };
}

type PinAnswer = { isValid: boolean; userEmail: string } | undefined;
