import { PushNotificationProvider } from '@/customer/notifications/PushNotificationProvider';
import { withProviders } from '@/ui';
import { CustomerTabNavigator } from './CustomerTabNavigator';
import { CustomerAppGlobalGuard } from './guards/CustomerAppGlobalGuard';

/** The tabs appear when every guard has let the user pass. */
export const CustomerTabRoot = withProviders(CustomerAppGlobalGuard, PushNotificationProvider)(CustomerTabNavigator);
