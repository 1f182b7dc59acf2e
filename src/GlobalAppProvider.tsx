import type { PropsWithChildren } from 'react';
import {
  AnimationsProvider,
  ApiProvider,
  AuthProvider,
  AuthUtilitiesProvider,
  BrandingProvider,
  ConfigurationProvider,
  FirebaseProvider,
  ImpersonationModeProvider,
  IntegrationProvider,
  LoadingProvider,
  ModeProvider,
  NeedsAssistanceProvider,
  TenantProvider,
  UserImpersonationProvider,
  ZudThemeProvider,
} from '@/core';
import { DeepLinkProvider } from '@/customer/links/DeepLinkProvider';
import { InitialPageProvider } from '@/customer/navigation/InitialPageProvider';
import { UniqueDeviceIdProvider } from '@/features/device/UniqueDeviceIdProvider';
import { StripeProvider } from '@/features/payments/StripeProvider';
import { NeedAssistanceMenu } from '@/features/support/NeedAssistanceMenu';
import { combineComponentsWithPerformanceLogging, GlobalRefreshProvider, ModalProvider } from '@/ui';

/**
 * What both apps share and what outlives the choice between them. The first stands outermost; each may read those
 * before it.
 */
export const GlobalAppProvider = combineComponentsWithPerformanceLogging(
  ModeProvider,
  NeedsAssistanceProvider,
  TenantProvider,
  LoadingProvider,
  GlobalRefreshProvider,
  ConfigurationProvider,
  IntegrationProvider,
  FirebaseProvider,
  AuthProvider,
  AuthUtilitiesProvider,
  UniqueDeviceIdProvider,
  InitialPageProvider,
  BrandingProvider,
  ZudThemeProvider,
  AnimationsProvider,
  DeepLinkProvider,
  ModalWithSupportProvider,
  ImpersonationModeProvider,
  UserImpersonationProvider,
  ApiProvider,
  StripeProvider,
);

function ModalWithSupportProvider({ children }: PropsWithChildren) {
  return <ModalProvider supportEntry={NeedAssistanceMenu}>{children}</ModalProvider>;
}
