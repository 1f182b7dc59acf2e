import { initializeContext } from '@/core/state/initializeContext';
import type { EPurchaseType } from './EPurchaseType';

export interface Purchase {
  /** The amount paid, in dollars. */
  value: number;
  /** The id of the invoice. */
  transactionId: string;
  purchaseType: EPurchaseType;
}

/** Each of these ends well: a failure is reported and disturbs nobody. */
interface FirebaseContextValue {
  logLogin: () => Promise<void>;
  logSignUp: () => Promise<void>;
  logPurchase: (purchase: Purchase) => Promise<void>;
  /** Takes the names of the routes from the root to the screen, joined by "/". */
  logScreenView: (screen: string) => Promise<void>;
}

export const [FirebaseContext, useFirebase, FirebaseContextProvider] =
  initializeContext<FirebaseContextValue>('firebase');
