import { StyleSheet, View } from 'react-native';
import { mapDeprecatedIconName } from '@/customer/menu/mapDeprecatedIconName';
import { EkText, Icon, PressableButton, ZudButtonWide } from '@/ui';
import { useHandleAction } from './HandleActionContext';
import { useGetColor } from './useGetColor';
import { useWidgetCondition } from './useWidgetCondition';
import { WidgetBoundary } from './WidgetBoundary';
import type { WidgetButtonConfig } from './WidgetPageConfig';

export function WidgetButtons({ configuration: { buttons } }: { configuration: { buttons: WidgetButtonConfig[] } }) {
  if (!Array.isArray(buttons)) return null;
  return (
    <View style={styles.row}>
      {buttons.map((button, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a button is known by its place alone
        <WidgetBoundary key={index}>
          <WidgetButton button={button} />
        </WidgetBoundary>
      ))}
    </View>
  );
}

function WidgetButton({ button }: { button: WidgetButtonConfig }) {
  if (!useWidgetCondition(button.condition)) return null;
  if (button.type === 'TEXT') return <WidgetTextButton button={button} />;
  return button.type === 'ICON' ? <WidgetIconButton button={button} /> : null;
}

type ButtonOf<Type> = { button: Extract<WidgetButtonConfig, { type: Type }> };

function WidgetTextButton({ button }: ButtonOf<'TEXT'>) {
  const { handleAction } = useHandleAction();
  const { getColor } = useGetColor();
  const { text, width, maxWidth, backgroundColor, textColor, action } = button;

  return (
    <View style={[styles.cell, { width, maxWidth, backgroundColor: getColor(backgroundColor) }]}>
      <ZudButtonWide
        colorType="primary"
        size="sm"
        label={text}
        labelColor={textColor && getColor(textColor)}
        onPress={() => handleAction(action)}
      />
    </View>
  );
}

function WidgetIconButton({ button }: ButtonOf<'ICON'>) {
  const { handleAction } = useHandleAction();
  const { getColor, getColorOn } = useGetColor();
  const { icon = '', iconColor, label, size = 50, backgroundColor, textColor, action } = button;
  const fill = getColor(backgroundColor);

  return (
    <View style={styles.iconButton}>
      <PressableButton
        accessibilityLabel={label || icon}
        onPress={() => handleAction(action)}
        style={[styles.circle, { borderRadius: size / 2 + 3, backgroundColor: fill }]}
      >
        <Icon name={mapDeprecatedIconName(icon)} size={size} iconColor={getColorOn(fill, iconColor)} />
      </PressableButton>
      {label && (
        <EkText style={[styles.label, { maxWidth: 1.2 * size, color: getColor(textColor) }]} aria-hidden>
          {label}
        </EkText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around', alignItems: 'center' },
  cell: { flexGrow: 1, flexShrink: 1, flexBasis: 0, marginHorizontal: 5 },
  iconButton: { alignItems: 'center' },
  circle: { marginHorizontal: 5, padding: 3 },
  label: { marginTop: 5, textAlign: 'center' },
});
