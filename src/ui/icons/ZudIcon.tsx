import { useZudTheme, type ZudColorKey } from '@/core';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { Icon } from './Icon';

export type ZudIconSize = keyof typeof ICON_SIZES;

type ZudIconProps = {
  icon: string;
  color?: ZudColorKey;
  size?: ZudIconSize;
  onPress?: () => unknown;
  testID?: string;
  accessibilityLabel?: string;
};

export function ZudIcon({ icon, color = 'primary', size = 'md', ...props }: ZudIconProps) {
  const { colors } = useZudTheme();
  return <Icon name={icon} iconColor={colors[color]} size={useZudIconSize(size)} {...props} />;
}

/** Points of an icon size on this device. */
export function useZudIconSize(size: ZudIconSize) {
  const { isTablet } = useGetDeviceType();
  const { phone, tablet } = ICON_SIZES[size] ?? { phone: 24, tablet: 24 };
  return isTablet ? tablet : phone;
}

const ICON_SIZES = {
  xxs: { phone: 18, tablet: 20 },
  xs: { phone: 20, tablet: 24 },
  sm: { phone: 24, tablet: 32 },
  md: { phone: 40, tablet: 60 },
  lg: { phone: 60, tablet: 80 },
};
