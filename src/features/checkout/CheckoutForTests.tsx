import { ThemeForTests } from '@test/renderWithTheme';
import { SessionForTests } from '@test/SessionForTests';
import { sandbox } from '@test/sandbox';
import type { PropsWithChildren } from 'react';
import { ImpersonationModeContextProvider, type MobileUser } from '@/core';
import { UnclaimedPurchasesContextProvider } from '@/features/checkout/unclaimed/UnclaimedPurchasesContext';
import { LocationContextProvider } from '@/features/locations/LocationContext';
import { PaymentMethodsContextProvider } from '@/features/payment-methods/PaymentMethodsContext';
import { useGetWalletContext } from '@/features/wallet/useGetWalletContext';
import { WalletContextProvider } from '@/features/wallet/WalletContext';
import { PaymentsRoot } from '@/sdk/payments';
import { ModalProvider } from '@/ui';

type CheckoutSession = PropsWithChildren<{
  /** Who is signed in: "family" of the sample people has money in the wallet. */
  as?: string;
  impersonationMode?: 'None' | 'User' | 'Guest';
  /** The customer whom they serve, if they are staff. */
  impersonatingUserId?: string;
}>;

/**
 * What every checkout stands in: a customer at a site, with a wallet. The payment sheet is the browser's, which is paid by
 * pressing "Pay $10.00".
 */
export function CheckoutForTests({
  as = 'member',
  impersonationMode = 'None',
  impersonatingUserId,
  children,
}: CheckoutSession) {
  const mode = { impersonationMode, enterUserImpersonationMode() {}, enterGuestMode() {}, stopImpersonation() {} };
  return (
    <ThemeForTests>
      <PaymentsRoot publishableKey="" merchantIdentifier="">
        <ModalProvider>
          <SessionForTests as={as} impersonatingUserId={impersonatingUserId}>
            <ImpersonationModeContextProvider value={mode}>
              <LocationContextProvider value={{ currentLocation: sandbox.data.sites[0] } as never}>
                <Wallet user={sandbox.data.users.find(({ external_id__c }) => external_id__c === `user-${as}`)}>
                  {children}
                </Wallet>
              </LocationContextProvider>
            </ImpersonationModeContextProvider>
          </SessionForTests>
        </ModalProvider>
      </PaymentsRoot>
    </ThemeForTests>
  );
}

function Wallet({ user, children }: PropsWithChildren<{ user?: MobileUser }>) {
  return (
    <PaymentMethodsContextProvider value={{ refreshUserPaymentInformation: async () => {} } as never}>
      <WalletContextProvider value={useGetWalletContext(user, async () => {})}>
        <UnclaimedPurchasesContextProvider value={NOTHING_UNCLAIMED}>{children}</UnclaimedPurchasesContextProvider>
      </WalletContextProvider>
    </PaymentMethodsContextProvider>
  );
}

const NOTHING_UNCLAIMED = { claimEarlier: async () => {}, begin: async () => {}, end: async () => {}, leave() {} };
