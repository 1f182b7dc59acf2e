import { RefreshControl, type RefreshControlProps } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';

export function EkRefreshControl(props: RefreshControlProps) {
  const { colors } = useZudTheme();
  return (
    <RefreshControl testID={TEST_IDS.RefreshControl} {...props} tintColor={colors.primary} colors={[colors.primary]} />
  );
}
