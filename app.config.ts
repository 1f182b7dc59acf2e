// Expo reads this file as it is, without a compiler: nothing in it may be TypeScript only.
import { X509Certificate } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { load } from '@expo/env';

// Not all that Gradle and Xcode run has read .env.local by now.
load(import.meta.dirname, { silent: true });

/** The tenant that is built. */
const folder = `./tenants/${setting('APP_TENANT', 'dunbrisk')}`;
const images = `${folder}/images`;
const tenant = JSON.parse(read(`${folder}/settings.json`));

/** The platform's own server is only reached safely. Any other is the sandbox, with all its addresses side by side. */
const apiUrl = setting('API_URL', 'http://localhost:4000/api');
const server = apiUrl.replace(/\/api$/, '');
const usesSandbox = !apiUrl.startsWith('https:');

/** Off while somebody works on the app. Phones with such code never look for an update. */
const production = setting('APP_PRODUCTION').toLowerCase() !== 'false';
if (!production && !usesSandbox && setting('UPDATES_URL')) {
  throw new Error("With an UPDATES_URL it is a release, and can't have APP_PRODUCTION=false. Leave one of them empty.");
}

/** What customers get. */
const isRelease = production && !usesSandbox;

/** Where the tenant has one, the build takes only updates that are signed with it. */
const certificate = `${folder}/updates/certificate.pem`;
const updatesSignature = existsSync(pathTo(certificate)) && {
  codeSigningCertificate: certificate,
  // With a new one the runtime version is new, too: builds with the old one aren't offered what they would refuse.
  codeSigningMetadata: { keyid: new X509Certificate(read(certificate)).serialNumber, alg: 'rsa-v1_5-sha256' },
};

/** The last part counts the builds, as the stores ask for. */
const version = setting('APP_VERSION', '11.1.2720');
const buildNumber = version.split('.').at(-1);

/** A tenant without advertising tracks nobody. Both stores want the build to say so, too. */
const advertises = process.env.FACEBOOK_APP_ID !== 'none';
const forAdvertising = advertises ? ['ThirdPartyAdvertising'] : [];

/** What iOS shows when it asks the user for a permission. */
const usageTexts = {
  NSLocationWhenInUseUsageDescription:
    'This is used to detect when you are at a location, find the closest location, and required to get a wash from the app.',
  NSBluetoothAlwaysUsageDescription:
    'Bluetooth permissions are required in order to use Attendant Mode Credit Card scanning and receipt printing',
  NSBluetoothPeripheralUsageDescription:
    'Bluetooth permissions are required in order to use Attendant Mode Credit Card scanning',
  NSCameraUsageDescription: 'This lets you do things like scan wash codes and images',
  NSMicrophoneUsageDescription: 'This allows you to record video or voice messages in support conversations',
  // The app does neither, but libraries in it could. The App Store refuses builds that give no reason for that.
  NSPhotoLibraryUsageDescription: 'This lets you send pictures in support conversations',
  NSMotionUsageDescription: 'This helps to find out where you are',
  // iOS offers to save each picture and phone number of a page, and ends an app that gives no reason for it.
  NSPhotoLibraryAddUsageDescription: 'This lets you save pictures from pages and conversations',
  NSContactsUsageDescription: 'This lets you save phone numbers from pages and conversations',
  NSUserTrackingUsageDescription: 'Your data will be used to deliver personalized ads to you',
  NSLocalNetworkUsageDescription:
    'Local network permissions are required in order to use Attendant Mode receipt printing',
};

/** The accessory protocol of Star Micronics. */
const receiptPrinterProtocol = 'jp.star-m.starpro';

/** Why the app reads what Apple wants a reason for. */
const privacyReasons = {
  NSPrivacyAccessedAPICategoryFileTimestamp: 'C617.1',
  NSPrivacyAccessedAPICategorySystemBootTime: '35F9.1',
  NSPrivacyAccessedAPICategoryDiskSpace: 'E174.1',
  NSPrivacyAccessedAPICategoryUserDefaults: 'CA92.1',
};

/** What leaves the phone, for the server or for the SDKs of others, and what for. */
const collectedData = {
  Name: ['AppFunctionality'],
  EmailAddress: ['AppFunctionality'],
  PhoneNumber: ['AppFunctionality'],
  UserID: ['AppFunctionality'],
  PaymentInfo: ['AppFunctionality'],
  PhotosorVideos: ['AppFunctionality'],
  CustomerSupport: ['AppFunctionality'],
  // Signatures, greetings on gift cards, and comments in surveys.
  OtherUserContent: ['AppFunctionality'],
  // Card readers tell Stripe where a payment is made.
  PreciseLocation: ['AppFunctionality'],
  PurchaseHistory: ['AppFunctionality', 'Analytics'],
  CrashData: ['AppFunctionality'],
  PerformanceData: ['AppFunctionality'],
  OtherDiagnosticData: ['AppFunctionality'],
  DeviceID: ['AppFunctionality', 'Analytics', ...forAdvertising],
  ProductInteraction: ['Analytics', ...forAdvertising],
  // Birthdays, ZIP codes, number plates and VINs.
  OtherDataTypes: ['AppFunctionality'],
};

const privacyManifest = {
  NSPrivacyTracking: advertises,
  // The advertising SDK's. iOS closes it to the app until the user allows tracking.
  NSPrivacyTrackingDomains: advertises ? ['ep1.facebook.com'] : [],
  NSPrivacyCollectedDataTypes: Object.entries(collectedData).map(([type, purposes]) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: purposes.includes('ThirdPartyAdvertising'),
    NSPrivacyCollectedDataTypePurposes: purposes.map(purpose => `NSPrivacyCollectedDataTypePurpose${purpose}`),
  })),
  NSPrivacyAccessedAPITypes: Object.entries(privacyReasons).map(([category, reason]) => ({
    NSPrivacyAccessedAPIType: category,
    NSPrivacyAccessedAPITypeReasons: [reason],
  })),
};

const nativeBuild = [
  'expo-build-properties',
  {
    android: {
      minSdkVersion: 26,
      compileSdkVersion: 36,
      targetSdkVersion: 36,
      buildToolsVersion: '36.0.0',
      kotlinVersion: '2.2.0',
      // Several libraries bring the same files.
      packagingOptions: {
        pickFirst: ['**/libc++_shared.so', 'org/bouncycastle/**'],
        exclude: ['META-INF/LICENSE*', 'META-INF/NOTICE*', 'META-INF/DEPENDENCIES'],
      },
      // A web page's link to these opens only where the app may ask who takes it.
      manifestQueries: {
        intent: ['tel', 'mailto', 'sms'].map(scheme => ({ action: 'VIEW', data: { scheme } })),
      },
    },
    ios: {
      useFrameworks: 'static',
      forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBPerf'],
      // What Xcode 27 builds doesn't open without it.
      enableSceneSupport: true,
    },
  },
];

const payments = [
  '@stripe/stripe-react-native',
  // Like Firebase's, its Swift packages can't be linked statically.
  { merchantIdentifier: tenant.applePayMerchantId, enableGooglePay: true, disableSPM: true },
];

const cardReaders = [
  '@stripe/stripe-terminal-react-native',
  {
    appDelegate: true,
    bluetoothBackgroundMode: true,
    bluetoothAlwaysUsagePermission: usageTexts.NSBluetoothAlwaysUsageDescription,
    bluetoothPeripheralPermission: usageTexts.NSBluetoothPeripheralUsageDescription,
    locationWhenInUsePermission: usageTexts.NSLocationWhenInUseUsageDescription,
    localNetworkUsagePermission: usageTexts.NSLocalNetworkUsageDescription,
  },
];

// iOS has maps of its own.
const maps = ['react-native-maps', { androidGoogleMapsApiKey: service('GOOGLE_MAPS_KEY', 'unset') }];

const supportChat = [
  '@intercom/intercom-react-native',
  {
    appId: service('INTERCOM_APP_ID', 'sandbox0'),
    iosApiKey: service('INTERCOM_IOS_KEY', `ios_sdk-${'0'.repeat(40)}`),
    androidApiKey: service('INTERCOM_ANDROID_KEY', `android_sdk-${'0'.repeat(40)}`),
    intercomRegion: 'US',
  },
];

const advertising = [
  'react-native-fbsdk-next',
  {
    appID: service('FACEBOOK_APP_ID', '0'),
    clientToken: service('FACEBOOK_CLIENT_TOKEN', 'unset'),
    displayName: tenant.name,
    advertiserIDCollectionEnabled: advertises,
    autoLogAppEventsEnabled: advertises,
    isAutoInitEnabled: advertises,
  },
];

export default {
  name: tenant.name,
  slug: tenant.slug,
  owner: 'corvalt-expo',
  scheme: tenant.scheme,
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `${images}/icon.png`,
  platforms: ['ios', 'android', 'web'],
  // See fingerprint.config.js.
  runtimeVersion: { policy: 'fingerprint' },
  updates: {
    // With another address the runtime version is another one, too: only a release's updates reach customers.
    url: isRelease ? needed('UPDATES_URL') : `${server}/updates`,
    checkAutomatically: 'ON_ERROR_RECOVERY',
    // Expo's own service gives updates only to those who name their channel.
    requestHeaders: { 'expo-channel-name': needed('UPDATES_CHANNEL', 'sandbox') },
    ...updatesSignature,
  },
  experiments: { reactCompiler: true },
  ios: {
    bundleIdentifier: tenant.ios.bundleIdentifier,
    buildNumber,
    deploymentTarget: '16.4',
    supportsTablet: true,
    googleServicesFile: firebaseFile('GoogleService-Info.plist'),
    config: { usesNonExemptEncryption: false },
    entitlements: { 'aps-environment': 'production' },
    infoPlist: {
      ...usageTexts,
      UISupportedExternalAccessoryProtocols: [receiptPrinterProtocol],
      // See withoutRequestTraces.js, which does it on Android.
      firebase_performance_instrumentation_enabled: false,
    },
    privacyManifests: privacyManifest,
  },
  android: {
    package: tenant.android.package,
    versionCode: Number(buildNumber),
    googleServicesFile: firebaseFile('google-services.json'),
    adaptiveIcon: { foregroundImage: `${images}/adaptive-icon.png`, backgroundColor: '#FFFFFF' },
    softwareKeyboardLayoutMode: 'pan',
    permissions: [
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'BLUETOOTH_SCAN',
      'BLUETOOTH_CONNECT',
      'CAMERA',
      // For the kind of network. Nobody is asked for it.
      'READ_BASIC_PHONE_STATE',
      'READ_EXTERNAL_STORAGE',
      'VIBRATE',
    ],
    // Expo's project template and some libraries ask for these. The app never uses them.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_PHONE_STATE',
      'android.permission.WRITE_SETTINGS',
      // Google Play takes them from galleries only.
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VIDEO',
      // Libraries ask for the phone's advertising ID.
      ...(advertises ? [] : ['com.google.android.gms.permission.AD_ID']),
    ],
  },
  web: { bundler: 'metro', output: 'single', name: tenant.name, favicon: `${images}/favicon.png` },
  plugins: [
    nativeBuild,
    [
      // By this name its script for the source maps of updates finds the settings.
      '@sentry/react-native/expo',
      { organization: setting('SENTRY_ORG', 'sandbox'), project: setting('SENTRY_PROJECT', 'sandbox') },
    ],
    payments,
    cardReaders,
    './src/sdk/card-reader/withNewerKotlin.js',
    './src/sdk/receipt-printer/withStarPrinters.js',
    ['expo-camera', { barcodeScannerEnabled: true, recordAudioAndroid: false }],
    supportChat,
    './src/sdk/fonts/withAndroidFonts.js',
    './src/sdk/fonts/withWholeTexts.js',
    'expo-asset',
    // Firebase's Swift packages can't be linked statically.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/crashlytics',
    '@react-native-firebase/perf',
    './src/sdk/analytics/withoutRequestTraces.js',
    'expo-web-browser',
    ['expo-tracking-transparency', { userTrackingPermission: advertises && usageTexts.NSUserTrackingUsageDescription }],
    ...(advertises ? [] : ['./src/sdk/tracking/withoutTracking.js']),
    advertising,
    maps,
    // The position is asked for while the app is in front, and no movements are followed.
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: usageTexts.NSMotionUsageDescription,
      },
    ],
    './src/sdk/location/withExactLocation.js',
    './src/sdk/network/withRequestsSentOnce.js',
    './src/sdk/incoming-links/withLinkActivity.js',
    './src/sdk/splash-screen/withSplashLeftToAndroid.js',
    './src/sdk/app-state/withKeptScreens.js',
    [
      'expo-notifications',
      {
        mode: 'production',
        icon: `${images}/notification-icon.png`,
        color: tenant.startUpColor,
        // The one that the app makes.
        defaultChannel: 'default',
      },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-splash-screen',
      { image: `${images}/splash.png`, imageWidth: 240, resizeMode: 'contain', backgroundColor: '#ffffff' },
    ],
    'expo-updates',
    './src/sdk/updates/withMemoryForBuild.js',
    '@react-native-community/datetimepicker',
  ],
  extra: {
    eas: { projectId: setting('EXPO_PROJECT_ID') },
    production,
    advertises,
    tenantKey: tenant.key,
    tenantSwitchable: setting('TENANT_SWITCHABLE', 'False'),
    apiUrl,
    // Without one the app asks the user pool of the metadata, where its region is.
    signInUrl: usesSandbox ? `${server}/cognito` : setting('SIGN_IN_URL'),
    fileStorageUrl: usesSandbox ? `${server}/public` : setting('FILE_STORAGE_URL'),
    spinnerGameUrl: usesSandbox ? `${server}/games` : service('SPINNER_GAME_URL'),
    browserReportsUrl: `${server}/sandbox/error-reports`,
    errorReportingDsn: service('SENTRY_DSN'),
    buildDate: setting('BUILD_DATE'),
    otaVersion: setting('OTA_VERSION', 'sandbox'),
    startUpColor: tenant.startUpColor,
    applePayMerchantId: tenant.applePayMerchantId,
    appStoreUrl: tenant.ios.appStoreUrl,
    playStoreUrl: tenant.android.playStoreUrl,
    platformDomain: needed('PLATFORM_DOMAIN', 'zud.example'),
    vehicleImagesDomain: needed('VEHICLE_IMAGES_DOMAIN', 'vehicle-images.example'),
  },
};

/** A setting that may be left out. */
function setting(name = '', standIn = '') {
  const value = process.env[name];
  return !value || value === 'none' ? standIn : value;
}

/** A setting that only the sandbox has a stand-in for. */
function needed(name = '', standIn = '') {
  if (isRelease && !setting(name)) throw new Error(`A release for ${apiUrl} also needs ${name}, see docs/releasing.md`);
  return setting(name, standIn);
}

/** The same for a service that a tenant may do without: it then is "none". */
function service(name = '', standIn = '') {
  return process.env[name] === 'none' ? standIn : needed(name, standIn);
}

function firebaseFile(name = '') {
  const file = `${folder}/${name}`;
  const isSandboxFile = read(file).includes('000000000000');
  if (isRelease && isSandboxFile) throw new Error(`A release for ${apiUrl} needs the tenant's own ${file}`);
  return file;
}

function read(file = '') {
  return readFileSync(pathTo(file), 'utf8');
}

function pathTo(file = '') {
  return new URL(file, import.meta.url);
}
