import type { ReactNode } from 'react';
import { View } from 'react-native';

/** The panels' content stands in the caller's layout by itself. Only a test id needs an element to bear it. */
export function withTestId(content: ReactNode, testID?: string) {
  return testID ? (
    <View testID={testID} style={{ flexGrow: 1, flexShrink: 1 }}>
      {content}
    </View>
  ) : (
    content
  );
}
