import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkText } from '@/ui';

export function NoLocationsMock() {
  return (
    <View accessibilityLabel="No wash locations available">
      <EkText
        testID={TEST_IDS.LocationsList_NoLocationsMock_EkText}
        size={16}
        style={{ marginTop: 30, textAlign: 'center' }}
      >
        No locations available
      </EkText>
    </View>
  );
}
