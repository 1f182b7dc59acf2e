import { StripeTerminalProvider } from '@stripe/stripe-terminal-react-native';
import type { CardReaderRootProps } from './CardReaderRootProps';

export type { CardReaderRootProps } from './CardReaderRootProps';

/** Card readers work below it. */
export function CardReaderRoot({ getConnectionToken, children }: CardReaderRootProps) {
  return (
    <StripeTerminalProvider
      tokenProvider={getConnectionToken}
      logLevel="error"
      localeConfig={{ type: 'hardcoded', locale: 'en-US' }}
    >
      {/* biome-ignore lint/complexity/noUselessFragments: it takes elements only */}
      <>{children}</>
    </StripeTerminalProvider>
  );
}
