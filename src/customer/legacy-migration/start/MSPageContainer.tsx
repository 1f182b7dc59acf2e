import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { TEST_IDS } from '@/core';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { ZudContainer, ZudSpacer } from '@/ui';

/** A page with a way to help at its foot. */
export function MSPageContainer({ children }: PropsWithChildren) {
  return (
    <ScrollView
      testID={TEST_IDS.MSPageContainer_View_Children}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      {children}
      <ZudContainer flex={1} />
      <NeedAssistanceComponent />
      <ZudSpacer height={24} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  content: { flexGrow: 1, alignItems: 'center' },
});
