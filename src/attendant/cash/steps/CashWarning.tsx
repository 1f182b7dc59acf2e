import { EkVisible, ZudCard, ZudContainer, ZudText } from '@/ui';

export interface CashWarningProps {
  /** Whether it applies to what is counted by now. */
  isShown: boolean;
  header?: string;
  body: string;
  testID?: string;
}

/**
 * Stands in view below the long list of bills and coins. Its place is kept while it doesn't apply: else the list would move
 * under the finger, and the next tap count another bill.
 */
export function CashWarning({ isShown, header, body, testID }: CashWarningProps) {
  return (
    <EkVisible visible={isShown}>
      <ZudContainer paddingHorizontal={4} paddingTop={2}>
        <ZudCard testID={testID} colorType="error" padding={2}>
          <ZudText.BodyXsm color="errorDark">
            {header && (
              <ZudText.BodyXsm fontWeight="bold" color="errorDark">
                {header}{' '}
              </ZudText.BodyXsm>
            )}
            {body}
          </ZudText.BodyXsm>
        </ZudCard>
      </ZudContainer>
    </EkVisible>
  );
}
