import type { Invoice } from '@/common';
import type { RemoteWashAnswer } from './CheckoutAnswer';
import type { CodeScreenParams } from './CodeScreenParams';

/** Where the answers to a checkout lead. Each app has its own. */
export interface CheckoutNavigator {
  codeNav: (params: CodeScreenParams) => unknown;
  /** With the invoice of a wash that is paid all the same. */
  noCodesNav: (invoice?: Invoice | null) => unknown;
  paymentRequiredNav: (params: { checkoutId: number }) => unknown;
  remoteWashSuccessNav: (answer: RemoteWashAnswer) => unknown;
  failedFleetPaymentNav: (message: string) => unknown;
}
