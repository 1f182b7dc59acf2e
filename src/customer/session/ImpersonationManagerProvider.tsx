import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import {
  ErrorUtility,
  useAsync,
  useBrandingContext,
  useImpersonationModeContext,
  useIsUserGuest,
  useModal,
  useOnChange,
  useUserImpersonation,
  type ZudUserContextRecord,
} from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useUserContext } from '@/customer/user/UserContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { EImpersonationState, ImpersonationManagerContextProvider } from './ImpersonationManagerContext';

/** Lets staff act for another user, and tells when all that is shown is that user's. */
export function ImpersonationManagerProvider({ children }: PropsWithChildren) {
  const { switchZudContext, switchToDefaultZudContext } = useUserContext();
  const { enterUserImpersonationMode, enterGuestMode, stopImpersonation, impersonationMode } =
    useImpersonationModeContext();
  const { impersonatingUserId } = useUserImpersonation();
  const { currentUser } = useAccountData();
  const guestUserId = useBrandingContext().attendantModeConfiguration?.guest_user_id;
  const isImpersonatingGuest = useIsUserGuest(currentUser.external_id__c);
  const { isVisible, closeLoading, showLoadingWithText } = useModal();
  const { impersonationState, settle } = useImpersonationState();

  // Requests act for the user only once the mode has changed.
  const needsContext = useRef(false);
  useAsync(
    async isDestroyed => {
      if (!impersonatingUserId || !needsContext.current) return;
      needsContext.current = false;
      await switchToDefaultZudContext(impersonatingUserId).catch(() => {
        // Reported. What is shown must not stay that of the one while requests act for the other.
        if (!isDestroyed()) stopImpersonation();
      });
    },
    [impersonatingUserId],
  );

  useOnChange(() => {
    // A loader that a screen shows as it comes isn't visible yet, and stays.
    if (impersonationState !== EImpersonationState.Loading && isVisible) closeLoading();
  }, [impersonationState]);

  const startSwitch = (loadingText = 'Accessing account...', enterMode: () => void) => {
    showLoadingWithText(loadingText);
    // The switch keeps the app busy: the modal is drawn first.
    setTimeout(() => {
      try {
        enterMode();
      } catch (error) {
        ErrorUtility.captureError(error);
        closeLoading();
      }
    });
  };

  return (
    <ImpersonationManagerContextProvider
      value={{
        impersonationState,
        isImpersonatingGuest,

        impersonateByContext: (userContext: ZudUserContextRecord, loadingText) =>
          startSwitch(loadingText, () => {
            enterUserImpersonationMode(userContext.mobileUser.external_id__c);
            switchZudContext(userContext);
            settle();
          }),

        impersonateUserById(userId, loadingText) {
          Keyboard.dismiss();
          startSwitch(loadingText, () => {
            if (userId === impersonatingUserId) return settle();
            enterUserImpersonationMode(userId);
            needsContext.current = true;
          });
        },

        impersonateGuest: loadingText =>
          startSwitch(loadingText, () => {
            if (impersonationMode === 'Guest') return settle();
            enterGuestMode();
            if (!guestUserId) closeLoading();
          }),
      }}
    >
      {children}
    </ImpersonationManagerContextProvider>
  );
}

/** A user counts as impersonated from when the account, its users and its garage are all theirs. */
function useImpersonationState() {
  const { impersonatingUserId } = useUserImpersonation();
  const { accountContext } = useAccountsContext();
  const { garageState } = useGarageContext();
  const { currentUser } = useAccountData();
  const [arrivedUserId, setArrivedUserId] = useState<string>();
  const [isSettling, setIsSettling] = useState(false);

  const hasArrived =
    currentUser.external_id__c === impersonatingUserId &&
    accountContext.accountUsers.some(user => user.external_id__c === impersonatingUserId) &&
    garageState.accountId === accountContext.account.external_id__c;
  if (hasArrived && arrivedUserId !== impersonatingUserId) setArrivedUserId(impersonatingUserId);

  // Counted from when "Loading" is drawn: whoever waits for its end would else miss it.
  useEffect(() => {
    if (!isSettling) return;
    const timer = setTimeout(() => setIsSettling(false));
    return () => clearTimeout(timer);
  }, [isSettling]);

  const getState = () => {
    if (isSettling) return EImpersonationState.Loading;
    if (!impersonatingUserId) return EImpersonationState.NotImpersonating;
    return arrivedUserId === impersonatingUserId ? EImpersonationState.Impersonating : EImpersonationState.Loading;
  };

  return {
    impersonationState: getState(),
    /** For a switch whose user may be there at once: the state still passes through "Loading". */
    settle: () => setIsSettling(true),
  };
}
