import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { ZudCard, ZudLoadingIndicator } from '@/ui';

interface CheckoutScreenCardProps {
  /** Shows that it waits, in place of its content. */
  loading?: boolean;
  testID?: string;
}

/** One part of a checkout. */
export function CheckoutScreenCard({
  loading = false,
  testID = TEST_IDS.CheckoutScreenCard_EkCard_Ancestor,
  children,
}: PropsWithChildren<CheckoutScreenCardProps>) {
  return (
    <ZudCard testID={testID} borderRadius="md" padding={3} gap={3}>
      {loading ? (
        <View testID={TEST_IDS.CheckoutScreenCard_ActivityIndicator} style={{ minHeight: 45 }}>
          <ZudLoadingIndicator />
        </View>
      ) : (
        children
      )}
    </ZudCard>
  );
}
