import { StripeProvider } from '@stripe/stripe-react-native';
import type { PaymentsRootProps } from './PaymentsRootProps';

export type { PaymentsRootProps } from './PaymentsRootProps';

/** The payment provider works below it. */
export function PaymentsRoot({ publishableKey, accountId, merchantIdentifier, children }: PaymentsRootProps) {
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
