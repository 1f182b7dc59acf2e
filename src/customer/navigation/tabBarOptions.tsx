import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import type { ZudTheme } from '@/core';
import { Icon } from '@/ui';
import { BottomTabLabel } from './BottomTabLabel';
import type { Tab } from './createTabs';

/** The look of the bar as a whole. */
export function getTabBarOptions({ colors }: ZudTheme): BottomTabNavigationOptions {
  return {
    tabBarActiveTintColor: colors.accentText,
    // The plain gray is too light for texts of this size.
    tabBarInactiveTintColor: colors.grayDark,
    tabBarBadgeStyle: { end: -10, backgroundColor: colors.error, color: colors.white },
    tabBarHideOnKeyboard: true,
    // Else nothing happens for those who press a tab for half a second or longer.
    tabBarButton: tab => <PlatformPressable {...tab} onLongPress={undefined} />,
    tabBarLabelPosition: 'below-icon',
    tabBarStyle: {
      height: 60,
      backgroundColor: colors.surface,
      borderTopWidth: 1,
      borderTopColor: colors.grayLight,
    },
  };
}

/** One tab in the bar. */
export function getTabOptions({
  title,
  label,
  icon,
  badge,
}: Pick<Tab, 'title' | 'label' | 'icon' | 'badge'>): BottomTabNavigationOptions {
  return {
    title,
    tabBarIcon: ({ color, size }) => <Icon name={icon} iconColor={color} size={size} />,
    tabBarLabel: ({ color, focused }) => <BottomTabLabel label={label} color={color} focused={focused} />,
    tabBarBadge: badge,
    tabBarAccessibilityLabel: badge ? `${label}, ${badge}` : label,
  };
}
