export { EPurchaseType } from './analytics/EPurchaseType';
export { FirebaseContext, FirebaseContextProvider, type Purchase, useFirebase } from './analytics/FirebaseContext';
export { FirebaseProvider } from './analytics/FirebaseProvider';
export { AuthContext, type AuthContextValue, type AuthUser, type UserInfo } from './auth/AuthContext';
export { AuthProvider } from './auth/AuthProvider';
export { EAuthMethod } from './auth/EAuthMethod';
export { EAuthPermission } from './auth/EAuthPermission';
export { EForgotPasswordResult } from './auth/EForgotPasswordResult';
export { ESignUpResult } from './auth/ESignUpResult';
export {
  ConfigurationContext,
  ConfigurationContextProvider,
  useConfiguration,
} from './configuration/ConfigurationContext';
export { ConfigurationProvider } from './configuration/ConfigurationProvider';
export { delayRestart } from './configuration/delayRestart';
export { EFeatureFlag } from './configuration/EFeatureFlag';
export { encodeRawCharacters, openWebBrowserAsync } from './configuration/openWebBrowserAsync';
export { PrecompiledScreen } from './configuration/PrecompiledScreen';
export { reloadApp } from './configuration/reloadApp';
export { requestStartEarly } from './configuration/requestStartEarly';
export { useFeatureFlag } from './configuration/useFeatureFlag';
export { useOnReturn } from './configuration/useOnReturn';
export type { BuildSettings } from './environment/BuildSettings';
export { EnvironmentTenant } from './environment/EnvironmentTenant';
export { environment } from './environment/environment';
export { assert, assertLog } from './errors/assert';
export { DevLogger } from './errors/DevLogger';
export { ErrorBoundary } from './errors/ErrorBoundary';
export { ErrorUtility, type ReportOptions, type ThrowOptions, type WatchOptions } from './errors/ErrorUtility';
export { EOperationId, EOperationType, type Operation } from './errors/operations';
export { startErrorReports } from './errors/startErrorReports';
export { wait, waitForever } from './errors/wait';
export type { Account, AccountContextRecord, AccountUser } from './identity/AccountContextRecord';
export type { AccountVehicle, VehicleRecord } from './identity/AccountVehicle';
export { mapAuthPermissionIdToRole, mapRoleToAuthPermissionId } from './identity/authPermissionRoles';
export {
  CAN_DELETE_USER_ENDPOINT,
  CREATE_IDENTITY_ENDPOINT,
  DELETE_USER_ENDPOINT,
  FIND_BY_EMAIL_ENDPOINT,
  ME_ENDPOINT,
  UPDATE_CURRENT_USER_ENDPOINT,
  USE_DEFAULT_ACCOUNT_HEADER,
} from './identity/endpoints';
export type { MobileUser } from './identity/MobileUser';
export {
  useHasAttendantModeMaintenancePermissions,
  useHasAttendantPermissions,
  useHasCashManagementPermissions,
  useHasCsrPermissions,
  useHasMaintenancePermissions,
  useHasSiteLeadPermissions,
  useIsAdmin,
  useIsAttendant,
  useIsSiteLead,
  useUserPermissionsAuthIds,
} from './identity/permissions';
export type { StripeSubscription, SubscriptionCoupon } from './identity/StripeSubscription';
export { useAccountIdStore } from './identity/useAccountIdStore';
export { useZudUser } from './identity/useZudUser';
export type { ZudUserContextRecord } from './identity/ZudUserContextRecord';
export {
  type Integration,
  IntegrationContext,
  IntegrationContextProvider,
  useIntegrationContext,
} from './integrations/IntegrationContext';
export { IntegrationProvider } from './integrations/IntegrationProvider';
export { EkLoadingScreen, ELoaderOptions } from './loading/EkLoadingScreen';
export { EkLoadingScreenBase, type EkLoadingScreenBaseProps } from './loading/EkLoadingScreenBase';
export { EkZudLoader } from './loading/EkZudLoader';
export { IsLoading } from './loading/IsLoading';
export { LoadingContext, LoadingContextProvider, useLoadingContext } from './loading/LoadingContext';
export { LoadingProvider } from './loading/LoadingProvider';
export { LottiePlayer } from './loading/LottiePlayer';
export { NonBlockingLoading } from './loading/NonBlockingLoading';
export { PauseLoading } from './loading/PauseLoading';
export {
  type ActionCompleteOptions,
  type ConfirmOptions,
  type ConfirmWithButtonsOptions,
  type InformOptions,
  type LottieAnimationOptions,
  type ModalButton,
  ModalContext,
  type ModalContextValue,
} from './modal/ModalContext';
export { useErrorHandler } from './modal/useErrorHandler';
export { useLoadingModal } from './modal/useLoadingModal';
export { useModal } from './modal/useModal';
export { navigationRef, outsideNavigate } from './navigation/navigationRef';
export { formatPhoneNumberNoHashesOrSpaces } from './phone-formats/formatPhoneNumberNoHashesOrSpaces';
export { formatToPhone } from './phone-formats/formatToPhone';
export { ApiContext, type ApiContextValue, type ApiOptions } from './requests/ApiContext';
export { ApiProvider } from './requests/ApiProvider';
export { ApiUtility, EEndpointType, type RequestFailure } from './requests/ApiUtility';
export { askAfterFailure } from './requests/askAfterFailure';
export { askAgainIfLost } from './requests/askAgainIfLost';
export { askUntilDone, LATE_SERVER_MS } from './requests/askUntilDone';
export { ConnectionError } from './requests/ConnectionError';
export { createDynamicErrorHandler } from './requests/createDynamicErrorHandler';
export { EarlyRequest } from './requests/EarlyRequest';
export { EDynamicQueryType } from './requests/EDynamicQueryType';
export { EHttpMethod } from './requests/EHttpMethod';
export { getUnsentMessage } from './requests/getUnsentMessage';
export { getReadableMessage } from './requests/HttpError';
export { type HandleRequestError, HttpUtility, type RequestOptions } from './requests/HttpUtility';
export { inTime } from './requests/inTime';
export { OutcomeUnknownError } from './requests/OutcomeUnknownError';
export {
  useAccountsApi,
  useAnonymousUserApi,
  useAttendantModeApi,
  useAttendantScorecard,
  useAttendantUserLookupApi,
  useAwsS3Api,
  useEvoxApi,
  useGateAttendantApi,
  useIntegrationsApi,
  useInteriorTunnelSessionApi,
  useInteriorTunnelSessionManagementApi,
  useInvoiceApi,
  useKrsApi,
  useLoyaltyApi,
  usePopupApi,
  usePrepaidSubscriptionApi,
  usePrepaidWashApi,
  useProductsApi,
  useStoredWashApi,
  useTunnelSessionApi,
  useTunnelSessionCorrectionApi,
  useTunnelSessionManagementApi,
  useTwilioApi,
  useTwilioVerificationApi,
  useVehicleApi,
  useWalletApi,
  useWashWalletApi,
  useWashWizardApi,
  useZendeskApi,
} from './requests/resourceApis';
export { sendOnce } from './requests/sendOnce';
export { useApi } from './requests/useApi';
export { useDynamicApi } from './requests/useDynamicApi';
export { AuthUtilitiesContext, AuthUtilitiesContextProvider, useAuthUtilities } from './sign-in/AuthUtilitiesContext';
export { AuthUtilitiesProvider } from './sign-in/AuthUtilitiesProvider';
export { EAuthScreen } from './sign-in/EAuthScreen';
export { EChangeEmailResponseType } from './sign-in/EChangeEmailResponseType';
export {
  type EmailChange,
  type LogInCredentials,
  type PhoneLookup,
  SignInContext,
  type SignInContextValue,
} from './sign-in/SignInContext';
export { SignInProvider } from './sign-in/SignInProvider';
export { SignInService } from './sign-in/SignInService';
export type { UserBeforeAuth } from './sign-in/UserBeforeAuth';
export { ContextUtility } from './state/ContextUtility';
export { initializeContext } from './state/initializeContext';
export { initializeStateContext } from './state/initializeStateContext';
export { LatestRequest } from './state/LatestRequest';
export { LoggedAuthIdStateProvider, useLoggedAuthIdState } from './state/LoggedAuthIdState';
export { mergeState } from './state/mergeState';
export { useAsync } from './state/useAsync';
export { useDebouncedEffect } from './state/useDebouncedEffect';
export { useFetchData } from './state/useFetchData';
export { useFetchDataByKey } from './state/useFetchDataByKey';
export { useFetchDataWithDependencies } from './state/useFetchDataWithDependencies';
export { useLatestRequest } from './state/useLatestRequest';
export type { FetchDataOptions } from './state/useLoader';
export { useMountedRef } from './state/useMountedRef';
export { useOnChange } from './state/useOnChange';
export { useOwnedState } from './state/useOwnedState';
export { useRateLimit } from './state/useRateLimit';
export { useRetryWhileMissing } from './state/useRetryWhileMissing';
export { useStateWithMounted } from './state/useStateWithMounted';
export { useToRef } from './state/useToRef';
export { KeptList } from './storage/KeptList';
export { getAllSecureStoreKeyValues, SECURE_STORE_KEYS } from './storage/SECURE_STORE_KEYS';
export { SecureStoreService } from './storage/SecureStoreService';
export { SimpleStoreService } from './storage/SimpleStoreService';
export { DUNBRISK_TENANT_KEY, getSecureStoreKey, getSimpleStoreKey } from './storage/tenantKeys';
export { ValidatedCacheService } from './storage/ValidatedCacheService';
export { ESupportContactMethods } from './support/ESupportContactMethods';
export {
  type CancellationSupportData,
  NeedsAssistanceContext,
  NeedsAssistanceContextProvider,
  type NeedsAssistanceUser,
  useNeedsAssistanceContext,
} from './support/NeedsAssistanceContext';
export { NeedsAssistanceProvider } from './support/NeedsAssistanceProvider';
export { openContactLink } from './support/openContactLink';
export { useCallSupport } from './support/useCallSupport';
export { type ContactMethod, useContactSupport } from './support/useContactSupport';
export { useShareToSmsTextMessage } from './support/useShareToSmsTextMessage';
export { type GuestUserState, GuestUserStateProvider, useGuestUserState } from './tenant/GuestUserState';
export {
  ImpersonationModeContext,
  ImpersonationModeContextProvider,
  useImpersonationModeContext,
} from './tenant/ImpersonationModeContext';
export { ImpersonationModeProvider } from './tenant/ImpersonationModeProvider';
export { type AppMode, ModeContext, ModeContextProvider, useAppModeContext } from './tenant/ModeContext';
export { ModeProvider } from './tenant/ModeProvider';
export { TenantContext, TenantContextProvider, useTenant } from './tenant/TenantContext';
export { TenantProvider } from './tenant/TenantProvider';
export {
  UserImpersonationContext,
  UserImpersonationContextProvider,
  useUserImpersonation,
} from './tenant/UserImpersonationContext';
export { UserImpersonationProvider } from './tenant/UserImpersonationProvider';
export { useImpersonationModeHelpers } from './tenant/useImpersonationModeHelpers';
export { useHasAccount, useIsUserGuest } from './tenant/useIsUserGuest';
export { generateTestIds } from './test-ids/generateTestIds';
export { TEST_IDS } from './test-ids/TEST_IDS';
export {
  AnimationContext,
  AnimationContextProvider,
  type DownloadedAnimation,
  useAnimationContext,
} from './theme/AnimationContext';
export { AnimationsProvider } from './theme/AnimationsProvider';
export type { AttendantModeConfiguration } from './theme/AttendantModeConfiguration';
export { keyImages, keyTexts, overrideAnimations, type ThemeImage, type ThemeImages } from './theme/applyOverrides';
export type { Brand, BrandingAndAttendantMode, MenuOption } from './theme/Branding';
export { BrandingContext, BrandingContextProvider, useBrandingContext } from './theme/BrandingContext';
export { BrandingProvider } from './theme/BrandingProvider';
export { createZudTheme, findUnusableColors, type ZudColorKey, type ZudTheme } from './theme/createZudTheme';
export { EkAutoScaledImage } from './theme/EkAutoScaledImage';
export { getFontFamily } from './theme/getFontFamily';
export { type BrandingContextValue, selectBranding } from './theme/selectBranding';
export type { TenantInformation } from './theme/TenantInformation';
export type { Theme } from './theme/Theme';
export { useConfigurableText } from './theme/useConfigurableText';
export { useZudTheme } from './theme/useZudTheme';
export {
  DEFAULT_THEME_ID,
  type ThemeId,
  useZudThemeContext,
  ZudThemeContext,
  ZudThemeContextProvider,
} from './theme/ZudThemeContext';
export { ZudThemeProvider } from './theme/ZudThemeProvider';
