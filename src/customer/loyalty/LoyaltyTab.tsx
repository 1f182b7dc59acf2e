import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';
import { TEST_IDS } from '@/core';
import { useLoyaltyTabStyles } from './useLoyaltyTabStyles';

/** The page of one of the tabs below the balance. */
export function LoyaltyTab({ children }: PropsWithChildren) {
  return (
    <ScrollView testID={TEST_IDS.LoyaltyTab_ScrollView} {...useLoyaltyTabStyles()}>
      {children}
    </ScrollView>
  );
}
