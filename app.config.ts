// Expo reads this file as it is, without a compiler: nothing in it may be TypeScript only.
import { readFileSync } from 'node:fs';

/** The folder in `tenants/` that is built. */
const tenantName = setting('APP_TENANT', 'dunbrisk');
const tenant = JSON.parse(readFileSync(new URL(`tenants/${tenantName}/settings.json`, import.meta.url), 'utf8'));

const files = `./tenants/${tenantName}`;
const images = './assets/images';
const version = setting('APP_VERSION', '1.0.0');

/** Asked for by card readers on both systems. */
const bluetoothPermission =
  'Bluetooth permissions are required in order to use Attendant Mode Credit Card scanning and receipt printing';
const locationPermission =
  'This is used to detect when you are at a location, find the closest location, and required to get a wash from the app.';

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
    infoPlist: {
      NSMicrophoneUsageDescription: 'This allows you to record video or voice messages in support conversations',
    },
  },
  android: {
    package: tenant.android.package,
    googleServicesFile: `${files}/google-services.json`,
    adaptiveIcon: { foregroundImage: `${images}/adaptive-icon.png`, backgroundColor: tenant.startUpColor },
  },
  web: { bundler: 'metro', output: 'single', name: tenant.name, favicon: `${images}/favicon.png` },
  plugins: [
    [
      'expo-font',
      { fonts: ['Light', 'Regular', 'Medium', 'Bold'].map(weight => `./assets/fonts/Roboto-${weight}.ttf`) },
    ],
    'expo-secure-store',
    'expo-updates',
    'expo-web-browser',
    ['expo-splash-screen', { image: `${images}/splash.png`, backgroundColor: '#ffffff', imageWidth: 240 }],
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    [
      'expo-camera',
      { cameraPermission: 'This lets you do things like scan wash codes and images', recordAudioAndroid: false },
    ],
    ['expo-location', { locationWhenInUsePermission: locationPermission }],
    '@react-native-community/datetimepicker',
    '@react-native-firebase/app',
    '@sentry/react-native',
    'expo-notifications',
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Your data will be used to deliver personalized ads to you' },
    ],
    ['@stripe/stripe-react-native', { merchantIdentifier: tenant.applePayMerchantId, enableGooglePay: true }],
    [
      '@stripe/stripe-terminal-react-native',
      {
        appDelegate: true,
        bluetoothBackgroundMode: true,
        bluetoothAlwaysUsagePermission: bluetoothPermission,
        bluetoothPeripheralPermission: bluetoothPermission,
        locationWhenInUsePermission: locationPermission,
        localNetworkUsagePermission:
          'Local network permissions are required in order to use Attendant Mode receipt printing',
      },
    ],
    [
      'react-native-maps',
      { iosGoogleMapsApiKey: setting('GOOGLE_MAPS_KEY'), androidGoogleMapsApiKey: setting('GOOGLE_MAPS_KEY', 'unset') },
    ],
    [
      '@intercom/intercom-react-native',
      {
        appId: setting('INTERCOM_APP_ID', 'unset'),
        iosApiKey: setting('INTERCOM_IOS_KEY', 'unset'),
        androidApiKey: setting('INTERCOM_ANDROID_KEY', 'unset'),
        intercomRegion: 'US',
      },
    ],
    [
      'react-native-fbsdk-next',
      {
        appID: setting('FACEBOOK_APP_ID', '0'),
        clientToken: setting('FACEBOOK_CLIENT_TOKEN', 'unset'),
        displayName: tenant.name,
        scheme: `fb${setting('FACEBOOK_APP_ID', '0')}`,
        advertiserIDCollectionEnabled: true,
        autoLogAppEventsEnabled: true,
        isAutoInitEnabled: true,
        iosUserTrackingPermission: false,
      },
    ],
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
    platformDomain: setting('PLATFORM_DOMAIN', 'zud.example'),
    vehicleImagesDomain: setting('VEHICLE_IMAGES_DOMAIN', 'vehicle-images.example'),
  },
};

function setting(name = '', fallback = '') {
  return process.env[name] || fallback;
}
