import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkChip } from '@/ui';

interface DealsListFiltersProps {
  categories: string[];
  selected: string[];
  onChange: (selected: string[]) => void;
  style?: StyleProp<ViewStyle>;
}

export function DealsListFilters({ categories, selected, onChange, style }: DealsListFiltersProps) {
  const toggle = (category: string) => {
    const others = selected.filter(other => other !== category);
    onChange(others.length < selected.length ? others : [...selected, category]);
  };

  return (
    <ScrollView
      testID={TEST_IDS.DealsListFilters_ScrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.row, style]}
      contentContainerStyle={styles.chips}
    >
      {categories.map(category => (
        <View key={category} testID={TEST_IDS.DealsListFilters_View_Chip}>
          <EkChip
            testID={TEST_IDS.DealsListFilters_EkChip}
            type="primary"
            selected={selected.includes(category)}
            onPress={() => toggle(category)}
          >
            {category}
          </EkChip>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { height: 48, flexGrow: 0 },
  chips: { alignItems: 'center', gap: 8, paddingHorizontal: 16 },
});
