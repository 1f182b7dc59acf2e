import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { StyleSheet, View } from 'react-native';
import type { ZudTheme } from '@/core';
import { Icon } from '@/ui';
import { BottomTabLabel } from './BottomTabLabel';
import type { Tab } from './createTabs';

/** The look of the bar as a whole. */
export function getTabBarOptions({ colors }: ZudTheme): BottomTabNavigationOptions {
  return {
    tabBarActiveTintColor: colors.accentText,
    tabBarInactiveTintColor: colors.gray,
    tabBarBadgeStyle: { end: -10, backgroundColor: colors.error, color: colors.white },
    tabBarHideOnKeyboard: true,
    tabBarButton: ({ style, ...tab }) => (
      <PlatformPressable
        {...tab}
        style={[style, styles.tab]}
        // Else nothing happens for those who press a tab for half a second or longer.
        onLongPress={undefined}
      />
    ),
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
    tabBarIcon: props => <TabIcon icon={icon} {...props} />,
    // The others show their icon alone.
    tabBarLabel: ({ color, focused }) => focused && <BottomTabLabel label={label} color={color} />,
    tabBarBadge: badge,
    tabBarAccessibilityLabel: badge ? `${label}, ${badge}` : label,
  };
}

function TabIcon({ icon: Drawing, color, size }: Pick<Tab, 'icon'> & { color: string; size: number }) {
  if (typeof Drawing === 'string') return <Icon name={Drawing} iconColor={color} size={size} />;
  return (
    <View style={{ width: size, height: size }}>
      <Drawing fill={color} />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { justifyContent: 'center' } });
