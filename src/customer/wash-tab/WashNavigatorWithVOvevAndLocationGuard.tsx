import { withProviders } from '@/ui';
import { LocationPermissionsGuard } from './permissions/LocationPermissionsGuard';
import { VOvevPermissionsGuard } from './permissions/VOvevPermissionsGuard';
import { WashNavigator } from './WashNavigator';

export const WashNavigatorWithVOvevAndLocationGuard = withProviders(
  LocationPermissionsGuard,
  VOvevPermissionsGuard,
)(WashNavigator);
