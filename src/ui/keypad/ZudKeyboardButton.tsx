import { Pressable, View } from 'react-native';
import { useZudTheme } from '@/core';
import { ZudIcon } from '@/ui/icons/ZudIcon';
import { getBorderRadius } from '@/ui/layout/getBorderRadius';
import { getSpacing } from '@/ui/layout/getSpacing';
import { ZudText } from '@/ui/text/ZudText';

type ZudKeyboardButtonProps = (
  | { type: 'alphaNumeric'; value: string; onPress: (value: string) => void }
  | { type: 'icon'; icon: string; onPress: () => void }
) & {
  /** In units of spacing. */
  buttonSize: number;
  disabled?: boolean;
  accessibilityLabel?: string;
};

export function ZudKeyboardButton(props: ZudKeyboardButtonProps) {
  const { buttonSize, disabled = false, accessibilityLabel } = props;
  const { colors } = useZudTheme();
  const length = getSpacing(buttonSize);

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? (props.type === 'icon' ? props.icon : props.value)}
      disabled={disabled}
      onPress={() => (props.type === 'icon' ? props.onPress() : props.onPress(props.value))}
    >
      {({ pressed }) => (
        <View
          style={{
            width: length,
            height: length,
            alignItems: 'center',
            justifyContent: 'center',
            borderRadius: getBorderRadius('md'),
            backgroundColor: colors.gray400,
            opacity: pressed || disabled ? 0.4 : 1,
          }}
        >
          {props.type === 'icon' ? (
            <ZudIcon icon={props.icon} size="sm" color="gray900" />
          ) : (
            <ZudText.H5 color="gray900" fontWeight="bold" align="center" maxFontSizeMultiplier={1.5}>
              {props.value}
            </ZudText.H5>
          )}
        </View>
      )}
    </Pressable>
  );
}
