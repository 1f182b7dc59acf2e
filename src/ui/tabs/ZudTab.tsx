import type { PropsWithChildren } from 'react';
import { type DimensionValue, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { transparentize } from '@/common';
import { useZudTheme, type ZudColorKey } from '@/core';
import { getReadableColorKey } from '@/ui/layout/getReadableColorKey';
import { getSpacing } from '@/ui/layout/getSpacing';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudText } from '@/ui/text/ZudText';

/** Within `ZudTabs` the strip decides on colour, selection, width and `onChange`. */
export type ZudTabProps<Value> = PropsWithChildren<{
  value?: Value;
  label?: string;
  hide?: boolean;
  selectedColor?: ZudColorKey;
  selected?: boolean;
  onChange?: (value: Value) => void;
  tabWidth?: DimensionValue;
  testID?: string;
}>;

export function ZudTab<Value>({
  value,
  label,
  hide = false,
  selectedColor = 'primary',
  selected = true,
  onChange,
  tabWidth,
  children,
  testID,
}: ZudTabProps<Value>) {
  const { colors } = useZudTheme();
  if (hide) {
    return null;
  }
  const rippleColor = transparentize(colors[selectedColor], 0.1);

  return (
    <>
      <View testID={testID} style={{ width: tabWidth }}>
        <TouchableRipple
          accessibilityRole="tab"
          accessibilityState={{ selected }}
          aria-selected={selected}
          rippleColor={rippleColor}
          underlayColor={rippleColor}
          onPress={() => onChange?.(value as Value)}
          style={{
            flexGrow: 1,
            alignItems: 'center',
            justifyContent: 'center',
            paddingHorizontal: getSpacing(4),
            paddingVertical: getSpacing(3),
          }}
        >
          <ZudText.BodyMd
            fontWeight="bold"
            align="center"
            color={selected ? getReadableColorKey(colors, selectedColor) : 'gray700'}
            numberOfLines={1}
            adjustsFontSizeToFit
          >
            {label}
          </ZudText.BodyMd>
        </TouchableRipple>
      </View>
      {selected && children && <ZudContainer padding={4}>{children}</ZudContainer>}
    </>
  );
}
