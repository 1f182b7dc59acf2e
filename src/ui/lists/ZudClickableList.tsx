import { StyleSheet, View } from 'react-native';
import { useZudTheme, type ZudColorKey } from '@/core';
import { ZudTouchableRipple } from '@/ui/buttons/ZudTouchableRipple';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import { ZudText } from '@/ui/text/ZudText';

export type ZudClickableListItem = { id: string | number; label: string; textColor?: ZudColorKey };

type ZudClickableListProps<Item extends ZudClickableListItem> = {
  items: Item[];
  onClick: (item: Item) => unknown;
  showDivider?: boolean;
  accessibilityLabel?: string;
};

/** Rows to press. What is around it scrolls. */
export function ZudClickableList<Item extends ZudClickableListItem>({
  items,
  onClick,
  showDivider = false,
  accessibilityLabel,
}: ZudClickableListProps<Item>) {
  const { colors } = useZudTheme();
  return (
    <ZudContainer accessibilityLabel={accessibilityLabel}>
      {items.map((item, index) => (
        <ZudTouchableRipple key={item.id} onPress={() => onClick(item)}>
          <View
            style={{
              minHeight: 60,
              justifyContent: 'flex-end',
              paddingVertical: 8,
              paddingHorizontal: 24,
              borderBottomWidth: showDivider && index < items.length - 1 ? StyleSheet.hairlineWidth : 0,
              borderColor: colors.black,
            }}
          >
            <ZudText.BodyMd color={item.textColor ?? 'black'}>{item.label}</ZudText.BodyMd>
          </View>
        </ZudTouchableRipple>
      ))}
      <ZudSpacer height={30} />
    </ZudContainer>
  );
}
