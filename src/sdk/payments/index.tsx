import {
  initPaymentSheet,
  type PaymentSheet,
  presentPaymentSheet,
  resetPaymentSheetCustomer,
  retrieveSetupIntent,
  StripeProvider,
} from '@stripe/stripe-react-native';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { appState } from '@/sdk/app-state';
import type { PaymentSheetError, PaymentSheetSettings, PreparedPaymentSheet } from './PaymentSheet';
import type { PaymentsRootProps } from './PaymentsRootProps';

export type * from './PaymentSheet';
export type { PaymentsRootProps } from './PaymentsRootProps';

/** The payment provider works below it. */
export function PaymentsRoot({ publishableKey, accountId, merchantIdentifier, children }: PaymentsRootProps) {
  useEffect(() => () => endLostSheet?.(), []);
  return (
    <StripeProvider
      publishableKey={publishableKey}
      stripeAccountId={accountId ?? undefined}
      merchantIdentifier={merchantIdentifier}
    >
      {/* biome-ignore lint/complexity/noUselessFragments: it takes elements only */}
      <>{children}</>
    </StripeProvider>
  );
}

/** The library remembers whose cards it has offered last. */
export async function forgetPaymentCustomer() {
  await resetPaymentSheetCustomer();
}

/** Whether the sheet for this client secret has saved its card. Fails where the provider can't be asked. */
export async function isCardSaved(clientSecret: string) {
  const { setupIntent, error } = await retrieveSetupIntent(clientSecret);
  if (error) throw new Error(error.message);
  return setupIntent.status === 'Succeeded';
}

let endLostSheet: (() => void) | undefined;

/**
 * Android builds the screens anew when the size of its texts changes, also below an open sheet. The customer can go on in
 * that, but nobody hears how it has ended: whoever waits for it has to ask, once the app is in front again.
 */
async function present() {
  // While the customer is in another app, iPhones open the sheet for nobody, and never say that it has ended. Android
  // lays it over the screens that it was made ready for, and those may be gone later.
  if (Platform.OS === 'ios' && appState.getCurrent() === 'background') await appState.untilActive();
  return new Promise<PaymentSheetError | undefined>((resolve, reject) => {
    endLostSheet = () => {
      const watch = setInterval(() => {
        if (appState.getCurrent() !== 'active') return;
        clearInterval(watch);
        resolve({ code: 'Failed', message: 'The screens went while the payment sheet was open' });
      }, 1000);
    };
    showSheet().then(resolve, reject);
  });
}

async function showSheet(): Promise<PaymentSheetError | undefined> {
  const { error } = await presentPaymentSheet();
  return (
    error && { code: error.code, message: error.message, isRefusal: !!error.declineCode || error.type === 'card_error' }
  );
}

/** Makes the provider's sheet ready for one payment, or for saving a card. */
export async function preparePaymentSheet({
  clientSecret,
  customer,
  applePay,
  ...settings
}: PaymentSheetSettings): Promise<PreparedPaymentSheet> {
  const { error } = await initPaymentSheet({
    ...settings,
    // On iPhones the library reads what is paid again and again one level higher than its types say.
    applePay: applePay && { ...applePay, ...applePay.request },
    ...('payment' in clientSecret
      ? { paymentIntentClientSecret: clientSecret.payment }
      : { setupIntentClientSecret: clientSecret.setup }),
    customerId: customer?.id,
    customerEphemeralKeySecret: customer?.ephemeralKey,
    style: 'alwaysLight',
    // The library's types want members of its enumerations where these are the same texts.
  } as PaymentSheet.SetupParams);
  return error ? { error } : { present };
}
