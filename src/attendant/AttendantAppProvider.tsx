import { StripeTerminalProvider } from '@/features/card-reader/StripeTerminalProvider';
import { VehicleFormProvider } from '@/features/vehicle-form/state/VehicleFormProvider';
import { BottomSheetProvider, combineComponentsWithPerformanceLogging } from '@/ui';
import { AttendantAppMigrationProvider } from './acting-for/AttendantAppMigrationProvider';
import { UserProviderAttendantApp } from './acting-for/UserProviderAttendantApp';
import { VehicleProviderAttendantApp } from './acting-for/VehicleProviderAttendantApp';
import { CounterProvider } from './counter/CounterProvider';
import { EmployeeProviderAttendantApp } from './providers/EmployeeProviderAttendantApp';
import { EvoxDataProviderAttendantApp } from './providers/EvoxDataProviderAttendantApp';
import { LocationProviderAttendantApp } from './providers/LocationProviderAttendantApp';
import { PaymentMethodsProviderAttendantApp } from './providers/PaymentMethodsProviderAttendantApp';
import { ProductsProviderAttendantApp } from './providers/ProductsProviderAttendantApp';
import { UnclaimedPurchasesProviderAttendantApp } from './providers/UnclaimedPurchasesProviderAttendantApp';
import { WalletProviderAttendantApp } from './providers/WalletProviderAttendantApp';
import { PaidTwiceProvider } from './sessions/washes/PaidTwiceProvider';
import { AttendantLocationOverrideProvider } from './shell/site/AttendantLocationOverrideProvider';
import { AttendantProvider } from './staff/AttendantProvider';
import { IntercomProviderWithAttendantData } from './support-chat/IntercomProviderWithAttendantData';

/** What the attendant app's screens share: of the staff, of the site, and of the customer at the lane. */
export const AttendantAppProvider = combineComponentsWithPerformanceLogging(
  AttendantProvider,
  EmployeeProviderAttendantApp,
  UserProviderAttendantApp,
  LocationProviderAttendantApp,
  AttendantLocationOverrideProvider,
  VehicleProviderAttendantApp,
  AttendantAppMigrationProvider,
  ProductsProviderAttendantApp,
  EvoxDataProviderAttendantApp,
  WalletProviderAttendantApp,
  StripeTerminalProvider,
  CounterProvider,
  PaymentMethodsProviderAttendantApp,
  PaidTwiceProvider,
  UnclaimedPurchasesProviderAttendantApp,
  BottomSheetProvider,
  VehicleFormProvider,
  IntercomProviderWithAttendantData,
);
