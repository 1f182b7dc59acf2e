import { TextInput } from 'react-native-paper';
import { useZudTheme } from '@/core';
import { toIconLabel } from '@/ui/icons/toIconLabel';
import { EkFormTextInput, type EkFormTextInputProps } from './EkFormTextInput';
import { DECORATION, toInputGlyph } from './toInputGlyph';

type ZudFormTextInputOldProps = Omit<EkFormTextInputProps, 'icon' | 'iconColor' | 'customRight'> & {
  iconLeft?: SideIcon;
  iconRight?: SideIcon;
};

type SideIcon = { name: string; color?: string; onPress?: () => void; accessibilityLabel?: string };

/** `EkFormTextInput` in another shape, with an icon at either side. */
export function ZudFormTextInputOld({ iconLeft, iconRight, ...props }: ZudFormTextInputOldProps) {
  const { colors } = useZudTheme();
  const drawIcon = (icon?: SideIcon) =>
    icon && (
      <TextInput.Icon
        icon={toInputGlyph(icon.name)}
        color={icon.color ?? colors.accentText}
        {...(icon.onPress
          ? { onPress: icon.onPress, accessibilityLabel: icon.accessibilityLabel ?? toIconLabel(icon.name) }
          : DECORATION)}
      />
    );

  return (
    <EkFormTextInput
      left={drawIcon(iconLeft)}
      right={drawIcon(iconRight)}
      theme={{ roundness: 5 }}
      style={{ height: 45, fontSize: 16, backgroundColor: colors.white }}
      {...props}
    />
  );
}
