import type { PropsWithChildren } from 'react';
import { SignInProvider } from '@/core';
import { StripeTerminalProvider } from '@/features/card-reader/StripeTerminalProvider';
import { RetentionOfferProvider } from '@/features/membership-management/retention/RetentionOfferProvider';
import { EvoxDataProvider } from '@/features/vehicle-form/data/EvoxDataProvider';
import { VehicleFormProvider } from '@/features/vehicle-form/state/VehicleFormProvider';
import { WashWalletProviderGlobal } from '@/features/wash-wallet/WashWalletProviderGlobal';
import { BottomSheetProvider, combineComponentsWithPerformanceLogging } from '@/ui';
import { AccountDataProvider } from './accounts/AccountDataProvider';
import { DealsProvider } from './deals/DealsProvider';
import { GamesProvider } from './games/GamesProvider';
import { MigrationGlobalProviderCustomerApp } from './legacy-migration/MigrationGlobalProviderCustomerApp';
import { LoyaltyProvider } from './loyalty/LoyaltyProvider';
import { MessagesProvider } from './messages/MessagesProvider';
import { AppGuardProvider } from './navigation/guards/AppGuardProvider';
import { SmsVerificationProvider } from './phone-verification/SmsVerificationProvider';
import { MemberProvider } from './plans/MemberProvider';
import { PopupProvider } from './popups/PopupProvider';
import { AccountProvider } from './providers/AccountProvider';
import { EmployeeProviderCustomerApp } from './providers/EmployeeProviderCustomerApp';
import { GarageProviderCustomerApp } from './providers/GarageProviderCustomerApp';
import { LocationProviderCustomerApp } from './providers/LocationProviderCustomerApp';
import { PaymentMethodsProviderCustomerApp } from './providers/PaymentMethodsProviderCustomerApp';
import { ProductsProviderCustomerApp } from './providers/ProductsProviderCustomerApp';
import { UnclaimedPurchasesProviderCustomerApp } from './providers/UnclaimedPurchasesProviderCustomerApp';
import { WalletProviderCustomerApp } from './providers/WalletProviderCustomerApp';
import { KrsProvider } from './rewards-club/KrsProvider';
import { ImpersonationManagerProvider } from './session/ImpersonationManagerProvider';
import { UserProvider } from './session/UserProvider';
import { FailedLookUp } from './sign-in/FailedLookUp';
import { WashWizardProvider } from './wash-wizard/WashWizardProvider';

/** What the customer app's screens share. From `UserProvider` on there always is a user. */
export const CustomerAppProvider = combineComponentsWithPerformanceLogging(
  SignInFlowProvider,
  UserProvider,
  AppGuardProvider,
  MessagesProvider,
  LocationProviderCustomerApp,
  AccountProvider,
  GarageProviderCustomerApp,
  AccountDataProvider,
  WashWalletProviderGlobal,
  ProductsProviderCustomerApp,
  SmsVerificationProvider,
  MemberProvider,
  PaymentMethodsProviderCustomerApp,
  WalletProviderCustomerApp,
  UnclaimedPurchasesProviderCustomerApp,
  KrsProvider,
  LoyaltyProvider,
  EvoxDataProvider,
  VehicleFormProvider,
  WashWizardProvider,
  DealsProvider,
  GamesProvider,
  StripeTerminalProvider,
  BottomSheetProvider,
  PopupProvider,
  EmployeeProviderCustomerApp,
  MigrationGlobalProviderCustomerApp,
  ImpersonationManagerProvider,
  RetentionOfferProvider,
);

function SignInFlowProvider({ children }: PropsWithChildren) {
  return <SignInProvider renderFailure={goBack => <FailedLookUp goBack={goBack} />}>{children}</SignInProvider>;
}
