import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { PressableButton } from '@/ui/buttons/PressableButton';
import { Icon } from '@/ui/icons/Icon';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { EkTile } from '@/ui/primitives/EkTile';
import { EkText } from '@/ui/text/EkText';
import { ETileType } from './ETileType';

type EkIconLabelTileProps = {
  type?: ETileType;
  label: string;
  uppercase?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  icon?: string;
  color?: string;
  /** While a promise that it returns is pending, further presses are refused. */
  action?: () => unknown;
  disabled?: boolean;
  elevation?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function EkIconLabelTile({
  type = ETileType.ExtraLargeRectangle,
  label,
  uppercase = false,
  labelStyle,
  icon,
  color,
  action,
  disabled = false,
  elevation = 4,
  style,
  testID = TEST_IDS.IconLabelTile_Pressable,
}: EkIconLabelTileProps) {
  const window = useGetDeviceType();
  const { iconSize, fontSize, getSize } = LOOKS[type] ?? LOOKS[ETileType.ExtraLargeRectangle];
  const isRow = type === ETileType.LargeRectangle;

  return (
    <PressableButton testID={testID} accessibilityLabel={label} disabled={disabled} onPress={action}>
      {({ pressed }) => (
        <EkTile
          testID={TEST_IDS.IconLabelTile_EkTile}
          elevation={elevation}
          style={[getSize(window), style, { opacity: disabled ? 0.5 : pressed ? 0.2 : 1 }]}
        >
          <View
            style={{
              flexGrow: 1,
              flexDirection: isRow ? 'row' : 'column',
              alignItems: 'center',
              justifyContent: isRow ? 'flex-start' : 'center',
            }}
          >
            <Icon
              testID={TEST_IDS.IconLabelTile_IconButton}
              name={icon || 'information-outline'}
              size={iconSize}
              iconColor={color}
              style={{ margin: 6 }}
            />
            <EkText.Bold
              testID={TEST_IDS.IconLabelTile_EkTextBold_Label}
              size={fontSize}
              style={[
                { textTransform: uppercase ? 'uppercase' : 'none' },
                isRow ? { flex: 1 } : { maxWidth: '100%', textAlign: 'center' },
                labelStyle,
              ]}
            >
              {label}
            </EkText.Bold>
          </View>
        </EkTile>
      )}
    </PressableButton>
  );
}

type TileLook = {
  iconSize: number;
  fontSize: number;
  getSize: (window: { width: number; height: number }) => ViewStyle;
};

const LOOKS: Record<ETileType, TileLook> = {
  [ETileType.MediumSquare]: {
    iconSize: 28,
    fontSize: 16,
    getSize: () => ({ width: 128, minHeight: 128, padding: 5 }),
  },
  [ETileType.MediumRectangle]: {
    iconSize: 55,
    fontSize: 14,
    getSize: window => ({ ...getShare(window, 0.6, 0.13), padding: 5 }),
  },
  [ETileType.LargeRectangle]: {
    iconSize: 45,
    fontSize: 16,
    getSize: () => ({ width: '100%', maxWidth: 400, minHeight: 80, paddingVertical: 10, paddingRight: 15 }),
  },
  [ETileType.ExtraLargeRectangle]: {
    iconSize: 70,
    fontSize: 16,
    getSize: window => getShare(window, 0.7, 0.17),
  },
};

const getShare = (window: { width: number; height: number }, ofWidth: number, ofHeight: number) => ({
  width: Math.min(window.width * ofWidth, 400),
  minHeight: Math.min(window.height * ofHeight, 200),
});
