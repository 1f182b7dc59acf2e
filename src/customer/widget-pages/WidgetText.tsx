import { Pressable, StyleSheet, View } from 'react-native';
import { mapDeprecatedIconName } from '@/customer/menu/mapDeprecatedIconName';
import { EkText, Icon } from '@/ui';
import { useHandleAction } from './HandleActionContext';
import { useGetColor } from './useGetColor';
import type { WidgetTextConfig } from './WidgetPageConfig';

export function WidgetText({ configuration: { text } }: { configuration: { text: WidgetTextConfig } }) {
  const { handleAction } = useHandleAction();
  if (!text) return null;

  const { action, value } = text;
  const content = <TextWithIcon {...text} />;
  return action ? (
    <Pressable accessibilityRole="button" accessibilityLabel={value} onPress={() => handleAction(action)}>
      {content}
    </Pressable>
  ) : (
    content
  );
}

function TextWithIcon({ value, size, color, bold, align, icon }: WidgetTextConfig) {
  const { getColor } = useGetColor();
  const points = typeof size === 'number' ? size : SIZES.get(size);
  const style = { flexGrow: align ? 1 : 0, flexShrink: 1, color: getColor(color), textAlign: align } as const;
  const Text = bold ? EkText.Bold : EkText;

  return (
    <View style={styles.row}>
      {icon && (
        <Icon name={mapDeprecatedIconName(icon.id)} size={points ? points + 15 : 25} iconColor={getColor(color)} />
      )}
      <Text size={points || 14} style={style}>
        {value}
      </Text>
    </View>
  );
}

/** Any other text has the standard size. */
const SIZES = new Map<unknown, number>([
  ['H1', 35],
  ['H2', 29],
  ['H3', 24],
]);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 10 } });
