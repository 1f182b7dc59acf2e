import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Badge, TouchableRipple } from 'react-native-paper';
import { getReadableTextColor, transparentize } from '@/common';
import { TEST_IDS, useZudTheme, type ZudColorKey, type ZudTheme } from '@/core';
import { getReadableColorKey } from '@/ui/layout/getReadableColorKey';
import { transparentAccent, transparentPrimary } from '@/ui/primitives/EkTouchables';
import { EkText } from '@/ui/text/EkText';

/** Within `Tabs` the strip decides on colours, selection, `tabCount` and `onChange`. */
export type TabProps<Value> = {
  value?: Value;
  label?: string;
  hide?: boolean;
  badgeContent?: string | number;
  color?: ZudColorKey;
  inverse?: boolean;
  tabCount?: number;
  selected?: boolean;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onChange?: (value: Value) => void;
  testID?: string;
};

export function Tab<Value>({
  value,
  label,
  hide = false,
  badgeContent,
  color = 'primary',
  inverse = false,
  tabCount = 1,
  selected = true,
  textStyle,
  containerStyle,
  onChange,
  testID = TEST_IDS.Tab_TouchableRipple,
}: TabProps<Value>) {
  const theme = useZudTheme();
  if (hide) {
    return null;
  }
  const look = getTabColors(theme, color, inverse);

  return (
    <TouchableRipple
      testID={testID}
      accessibilityRole="tab"
      accessibilityState={{ selected }}
      aria-selected={selected}
      rippleColor={look.pressed}
      underlayColor={look.pressed}
      onPress={() => onChange?.(value as Value)}
      style={[
        {
          width: `${100 / tabCount}%`,
          minHeight: 48,
          paddingHorizontal: 4,
          alignItems: 'center',
          justifyContent: 'center',
        },
        containerStyle,
      ]}
    >
      <View
        testID={TEST_IDS.Tab_View_Container}
        style={{ flexDirection: 'row', alignItems: 'center', maxWidth: '100%' }}
      >
        <EkText.Medium
          testID={TEST_IDS.Tab_EkTextMedium_Label}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[
            {
              flexShrink: 1,
              color: selected ? look.selected : look.other,
              fontSize: 14,
              letterSpacing: 1.25,
              textAlign: 'center',
              textTransform: 'uppercase',
            },
            textStyle,
          ]}
        >
          {label}
        </EkText.Medium>
        {badgeContent ? (
          <Badge
            testID={TEST_IDS.Tab_Badge_Content}
            size={18}
            style={{ alignSelf: 'center', marginLeft: 5, backgroundColor: look.selected, color: look.background }}
          >
            {badgeContent}
          </Badge>
        ) : null}
      </View>
    </TouchableRipple>
  );
}

function getTabColors(theme: ZudTheme, color: ZudColorKey, inverse: boolean) {
  const { colors } = theme;
  if (inverse) {
    const text = colors[getReadableTextColor(colors[color])];
    return {
      background: colors[color],
      selected: text,
      other: transparentize(text, 0.8),
      pressed: transparentize(text, 0.1),
    };
  }
  if (color !== 'primary' && color !== 'accent') {
    throw new Error(`Color '${color}' is unimplemented`);
  }
  return {
    background: colors.white,
    selected: colors[getReadableColorKey(colors, color)],
    other: colors.grayDark,
    pressed: color === 'primary' ? transparentPrimary(theme) : transparentAccent(theme),
  };
}
