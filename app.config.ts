// Expo reads this file as it is, without a compiler: nothing in it may be TypeScript only.
import { readFileSync } from 'node:fs';

/** The folder in `tenants/` that is built. */
const tenantName = setting('APP_TENANT', 'dunbrisk');
const tenant = JSON.parse(readFileSync(new URL(`tenants/${tenantName}/settings.json`, import.meta.url), 'utf8'));

const files = `./tenants/${tenantName}`;
const images = './assets/images';
const version = setting('APP_VERSION', '1.0.0');

export default {
  name: tenant.name,
  slug: tenant.slug,
  scheme: tenant.scheme,
  version,
  orientation: 'default',
  userInterfaceStyle: 'light',
  icon: `${images}/icon.png`,
  runtimeVersion: { policy: 'appVersion' },
  updates: { url: setting('UPDATES_URL', 'http://localhost:4000/updates'), checkAutomatically: 'NEVER' },
  experiments: { reactCompiler: true },
  ios: {
    bundleIdentifier: tenant.ios.bundleIdentifier,
    supportsTablet: true,
    googleServicesFile: `${files}/GoogleService-Info.plist`,
    config: { usesNonExemptEncryption: false },
  },
  android: {
    package: tenant.android.package,
    googleServicesFile: `${files}/google-services.json`,
    adaptiveIcon: { foregroundImage: `${images}/adaptive-icon.png`, backgroundColor: tenant.startUpColor },
  },
  web: { bundler: 'metro', output: 'single', name: tenant.name, favicon: `${images}/favicon.png` },
  plugins: [
    ['expo-font', { fonts: ['Light', 'Regular', 'Medium', 'Bold'].map(weight => `./assets/fonts/Roboto-${weight}.ttf`) }],
    'expo-secure-store',
    'expo-updates',
    'expo-web-browser',
    ['expo-splash-screen', { image: `${images}/splash.png`, backgroundColor: '#ffffff', imageWidth: 240 }],
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    ['expo-camera', { cameraPermission: 'Scan codes and take photos of your vehicle.', recordAudioAndroid: false }],
    ['expo-location', { locationWhenInUsePermission: 'Find the car wash closest to you.' }],
    '@react-native-community/datetimepicker',
    '@react-native-firebase/app',
    '@sentry/react-native',
  ],
  extra: {
    production: setting('APP_PRODUCTION', String(process.env.NODE_ENV !== 'development')) === 'true',
    tenantKey: tenant.key,
    tenantSwitchable: setting('TENANT_SWITCHABLE', 'False'),
    apiUrl: setting('API_URL', 'http://localhost:4000/api'),
    signInUrl: setting('SIGN_IN_URL', 'http://localhost:4000/cognito'),
    fileStorageUrl: setting('FILE_STORAGE_URL', 'http://localhost:4000/public'),
    spinnerGameUrl: setting('SPINNER_GAME_URL', 'http://localhost:4000/games'),
    browserReportsUrl: setting('BROWSER_REPORTS_URL', 'http://localhost:4000/sandbox/error-reports'),
    errorReportingDsn: setting('SENTRY_DSN', ''),
    buildDate: setting('BUILD_DATE', ''),
    otaVersion: setting('OTA_VERSION', 'sandbox'),
    startUpColor: tenant.startUpColor,
    applePayMerchantId: tenant.applePayMerchantId,
    appStoreUrl: tenant.ios.appStoreUrl,
    playStoreUrl: tenant.android.playStoreUrl,
  },
};

function setting(name = '', fallback = '') {
  return process.env[name] || fallback;
}
