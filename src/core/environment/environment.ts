import Constants from 'expo-constants';
import { nativeBuildVersion } from '@/sdk/app-information';
import type { BuildSettings } from './BuildSettings';
import { buildImages } from './buildImages';
import { EnvironmentTenant } from './EnvironmentTenant';
import { startUpScreens } from './startUpScreens';
import { toBoolean } from './toBoolean';

const settings = readSettings();

/** What a build fixes. Only the tenant key may change while the app runs. */
export const environment = {
  production: settings.production,
  advertises: settings.advertises,
  tenant: new EnvironmentTenant(settings.tenantKey, toBoolean(settings.tenantSwitchable)),
  /** A component that takes longer to draw is reported. Nothing takes longer than `NaN`, so none is. */
  componentRenderLimitMs: Number.NaN,
  api: { url: settings.apiUrl },
  signIn: { url: settings.signInUrl },
  aws: { url: settings.fileStorageUrl },
  spinnerGame: { url: settings.spinnerGameUrl },
  version: {
    date: settings.buildDate,
    otaVersion: settings.otaVersion,
    buildVersion: nativeBuildVersion,
  },
  sentry: {
    dsn: settings.errorReportingDsn,
    debug: false,
    browserReportsUrl: settings.browserReportsUrl,
  },
  images: buildImages,
  screens: { buttonColor: settings.startUpColor, ...startUpScreens },
  stores: { appStoreUrl: settings.appStoreUrl, playStoreUrl: settings.playStoreUrl },
  credits: { platform: settings.platformDomain, vehicleImages: settings.vehicleImagesDomain },
  applePay: { merchantIdentifier: settings.applePayMerchantId },
};

function readSettings() {
  const extra = Constants.expoConfig?.extra;
  if (!extra?.tenantKey) throw new Error('The build has no settings: "extra" of app.config.ts did not reach the app');
  return extra as BuildSettings;
}
