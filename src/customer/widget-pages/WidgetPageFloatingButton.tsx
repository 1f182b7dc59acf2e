import { StyleSheet } from 'react-native';
import { FAB } from 'react-native-paper';
import { DevLogger } from '@/core';
import { mapDeprecatedIconName } from '@/customer/menu/mapDeprecatedIconName';
import { Icon } from '@/ui';
import { useHandleAction } from './HandleActionContext';
import { useGetColor } from './useGetColor';
import type { WidgetFloatingButtonConfig } from './WidgetPageConfig';

export function WidgetPageFloatingButton({ button }: { button: WidgetFloatingButtonConfig }) {
  const { handleAction } = useHandleAction();
  const { getColor, getColorOn } = useGetColor();
  const { type, icon, label, text, action, backgroundColor, textColor } = button;
  const fill = getColor(backgroundColor);
  const look = {
    color: getColorOn(fill, textColor),
    style: [styles.button, { backgroundColor: fill }],
    onPress: () => handleAction(action),
  };

  switch (type) {
    case 'ICON':
      return (
        <FAB
          {...look}
          icon={({ size, color }) => <Icon name={mapDeprecatedIconName(icon ?? '')} size={size} iconColor={color} />}
          label={label}
          accessibilityLabel={label || icon}
        />
      );
    case 'TEXT':
      return <FAB {...look} label={text ?? ''} />;
    default:
      DevLogger.warn('Floating button type does not exits');
      return null;
  }
}

const styles = StyleSheet.create({ button: { position: 'absolute', right: 0, bottom: 0, margin: 16 } });
