import { Pressable, View } from 'react-native';
import { useZudTheme } from '@/core';
import { EkRichText, Icon, useFormField } from '@/ui';

type OptInCheckboxProps = { name: string; defaultValue: boolean; html: string; testID?: string };

/** A checkbox whose label is the tenant's rich text. */
export function OptInCheckbox({ name, defaultValue, html, testID }: OptInCheckboxProps) {
  const { colors } = useZudTheme();
  const { value, onChange } = useFormField<boolean>({ name, defaultValue, watchDefaultValue: false });
  const isChecked = value === true;

  return (
    <Pressable
      testID={testID}
      accessibilityRole="checkbox"
      accessibilityLabel={html.replace(/<[^>]*>/g, '')}
      aria-checked={isChecked}
      onPress={() => onChange(!isChecked)}
      style={{ width: '100%', minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 }}
    >
      <Icon
        name={isChecked ? 'checkbox-marked' : 'checkbox-blank-outline'}
        iconColor={colors[isChecked ? 'accentText' : 'info']}
      />
      <View style={{ flex: 1 }}>
        <EkRichText html={html} />
      </View>
    </Pressable>
  );
}
