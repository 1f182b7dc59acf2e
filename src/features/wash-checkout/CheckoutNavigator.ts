import type { RemoteWashAnswer } from './CheckoutAnswer';
import type { CodeScreenParams } from './CodeScreenParams';

/** Where the answers to a checkout lead. Each app has its own. */
export interface CheckoutNavigator {
  codeNav: (params: CodeScreenParams) => unknown;
  /** `isPaid` for a wash that was paid, now or earlier. */
  noCodesNav: (isPaid?: boolean) => unknown;
  paymentRequiredNav: (params: { checkoutId: number }) => unknown;
  remoteWashSuccessNav: (answer: RemoteWashAnswer) => unknown;
  failedFleetPaymentNav: (message: string) => unknown;
}
