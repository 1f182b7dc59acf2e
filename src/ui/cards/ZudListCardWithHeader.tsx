import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { PressableButton } from '@/ui/buttons/PressableButton';
import { Icon } from '@/ui/icons/Icon';
import { toIconLabel } from '@/ui/icons/toIconLabel';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudDivider } from '@/ui/layout/ZudDivider';
import { ZudText } from '@/ui/text/ZudText';
import { ZudCardBase } from './ZudCardBase';

type ZudListCardWithHeaderProps<Item> = {
  items: Item[];
  getKey: (item: Item) => string;
  renderListLeft: (item: Item) => ReactNode;
  renderListRight?: (item: Item) => ReactNode;
  headerText?: string;
  headerRight?: HeaderButtonProps;
};

export function ZudListCardWithHeader<Item>({
  items,
  getKey,
  renderListLeft,
  renderListRight,
  headerText,
  headerRight,
}: ZudListCardWithHeaderProps<Item>) {
  const { colors } = useZudTheme();
  return (
    <ZudCardBase>
      {(headerText || headerRight) && (
        <View
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'space-between',
            gap: 8,
            minHeight: 50,
            paddingHorizontal: 16,
            paddingVertical: 8,
            backgroundColor: colors.primaryBackground,
          }}
        >
          <ZudText.H4_Old lineHeight={20} style={{ flexShrink: 1 }}>
            {headerText}
          </ZudText.H4_Old>
          {headerRight && <HeaderButton {...headerRight} />}
        </View>
      )}
      <ZudContainer testID={TEST_IDS.ZudListCardWithHeader_View_Section} paddingHorizontal={4} paddingVertical={2}>
        {items.map((item, index) => (
          <Fragment key={getKey(item)}>
            {index > 0 && <ZudDivider testID={TEST_IDS.ZudListCardWithHeader_Divider} />}
            <ZudContainer
              testID={TEST_IDS.ZudListCardWithHeader_View_LeftRight}
              flexDirection="row"
              alignItems="center"
              justifyContent="space-between"
              gap={2}
              paddingVertical={3}
            >
              {renderListLeft(item)}
              {renderListRight?.(item)}
            </ZudContainer>
          </Fragment>
        ))}
      </ZudContainer>
    </ZudCardBase>
  );
}

type HeaderButtonProps = { iconName?: string; onPress?: () => unknown; disabled?: boolean };

function HeaderButton({ iconName = '', onPress, disabled = false }: HeaderButtonProps) {
  const { colors } = useZudTheme();
  return (
    <PressableButton
      testID={TEST_IDS.ZudListCardWithHeader_View_Pressable}
      accessibilityLabel={toIconLabel(iconName)}
      disabled={disabled}
      onPress={onPress}
      hitSlop={14}
    >
      <Icon name={iconName} size={18} iconColor={disabled ? colors.disabled : colors.primary} />
    </PressableButton>
  );
}
