import { StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkFormTextInput, Icon } from '@/ui';

interface GarageSearchHeaderProps {
  search: (text: string) => void;
  close: () => void;
}

export function GarageSearchHeader({ search, close }: GarageSearchHeaderProps) {
  const { colors } = useZudTheme();
  return (
    <View
      testID={TEST_IDS.GarageScreenSearchHeader_View_Ancestor}
      style={[styles.header, { backgroundColor: colors.surface }]}
    >
      <EkFormTextInput
        name="search"
        icon="magnify"
        placeholder="Enter license plate number"
        accessibilityLabel="Search vehicles"
        returnKeyType="search"
        onChangeText={search}
        customRight={
          <Icon
            testID={TEST_IDS.GarageScreenSearchHeader_TextInputIcon_Close}
            name="close"
            accessibilityLabel="Close search"
            onPress={close}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ header: { paddingHorizontal: 16, paddingTop: 8 } });
