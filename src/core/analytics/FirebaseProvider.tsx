import type { PropsWithChildren } from 'react';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { type AnalyticsParameters, logAnalyticsEvent } from '@/sdk/analytics';
import { FirebaseContextProvider, type Purchase } from './FirebaseContext';

export function FirebaseProvider({ children }: PropsWithChildren) {
  return <FirebaseContextProvider value={analytics}>{children}</FirebaseContextProvider>;
}

const analytics = {
  logLogin: () => log('login', { method: 'app' }),
  logSignUp: () => log('sign_up', { method: 'app' }),
  logPurchase: ({ value, transactionId, purchaseType }: Purchase) =>
    log('purchase', { value, transaction_id: transactionId, purchase_type: purchaseType, currency: 'USD' }),
  logScreenView: (screen: string) => log('screen_view', { firebase_screen: screen, firebase_screen_class: undefined }),
};

async function log(name: string, parameters: AnalyticsParameters) {
  try {
    await logAnalyticsEvent(name, parameters);
  } catch (error) {
    ErrorUtility.captureError(error);
  }
}
