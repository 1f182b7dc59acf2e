import 'react-native-gesture-handler/jestSetup';
import type { PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import type { BuildSettings } from '@/core/environment/BuildSettings';

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-freeze', () => jest.requireActual('./Freeze'));
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('expo-constants', () => {
  const extra: BuildSettings = {
    production: true,
    advertises: true,
    tenantKey: 'DUNBRISK',
    tenantSwitchable: 'False',
    apiUrl: 'http://localhost:4000/api',
    signInUrl: 'http://localhost:4000/cognito',
    fileStorageUrl: 'http://localhost:4000/public',
    spinnerGameUrl: 'http://localhost:4000/games',
    errorReportingDsn: '',
    buildDate: '06/01/2026 15:46:34',
    otaVersion: 'test',
    startUpColor: '#1c4da1',
    applePayMerchantId: 'merchant.zud.dunbrisk',
    appStoreUrl: 'https://apps.test/dunbrisk',
    playStoreUrl: 'https://play.test/dunbrisk',
    platformDomain: 'zud.test',
    vehicleImagesDomain: 'vehicle-images.test',
  };
  const expoConfig = { name: 'Dunbrisk', slug: 'dunbrisk', scheme: 'dunbrisk', version: '1.0.0', extra };
  const actual = jest.requireActual('expo-constants');
  return { ...actual, __esModule: true, default: Object.create(actual.default, { expoConfig: { value: expoConfig } }) };
});

jest.mock('expo-application', () => ({ applicationId: 'test.dunbrisk', nativeApplicationVersion: '1.0.0' }));

jest.mock('expo-cellular', () => ({
  CellularGeneration: ['UNKNOWN'],
  getCarrierNameAsync: async () => null,
  getCellularGenerationAsync: async () => 0,
}));

jest.mock('expo-crypto', () => ({
  randomUUID: jest.requireActual<typeof import('node:crypto')>('node:crypto').randomUUID,
}));

jest.mock('expo-secure-store', () => {
  const { secureEntries } = jest.requireActual<typeof import('./secureEntries')>('./secureEntries');
  const check = (key: string) => {
    if (!/^[\w.-]+$/.test(key)) throw new Error(`Phones refuse the secure-store key "${key}"`);
    return key;
  };
  return {
    getItemAsync: jest.fn(async (key: string) => secureEntries.get(check(key)) ?? null),
    setItemAsync: jest.fn(async (key: string, value: string) => void secureEntries.set(check(key), value)),
    deleteItemAsync: jest.fn(async (key: string) => void secureEntries.delete(check(key))),
  };
});

jest.mock('expo-updates', () => ({
  isEmergencyLaunch: false,
  checkForUpdateAsync: jest.fn(async () => ({ isAvailable: false })),
  fetchUpdateAsync: jest.fn(async () => ({ isNew: false })),
  reloadAsync: jest.fn(async () => {}),
}));

// Tests look here for what would have been reported.
jest.mock('@/sdk/error-reports', () => ({
  errorReports: { start: jest.fn(), capture: jest.fn(), wrap: (root: unknown) => root },
}));

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/ui/bottom-sheet/bottomSheetForTests'));

// Tests also read what a dialog covers.
jest.mock('@/ui/modal/Layer', () => ({ Layer: ({ children }: PropsWithChildren) => children }));

jest.mock('@/sdk/analytics', () => ({ logAnalyticsEvent: jest.fn(async () => {}) }));

// What needs a phone: the browser's stand-ins serve here too.
jest.mock('@/sdk/card-reader', () => jest.requireActual('@/sdk/card-reader/index.web'));
jest.mock('@/sdk/clipboard', () => ({ copyText: jest.fn(async () => true) }));
jest.mock('@/sdk/error-reports/setReportedUser', () => ({ setReportedUser: jest.fn() }));
jest.mock('@/sdk/image-size', () => ({ getImageSize: jest.fn(async () => ({ width: 400, height: 200 })) }));
jest.mock('@/sdk/image-size/getAssetSize', () => ({ getAssetSize: () => ({ width: 400, height: 200 }) }));
jest.mock('@/sdk/location', () => jest.requireActual('./phoneLocation'));
jest.mock('@/sdk/maps', () => jest.requireActual('@/sdk/maps/index.web'));
jest.mock('@/sdk/network', () => ({
  ...jest.requireActual('@/sdk/network/callInTime'),
  isConnected: jest.fn(async () => true),
}));
jest.mock('@/sdk/notifications', () => jest.requireActual('@/sdk/notifications/index.web'));
jest.mock('@/sdk/payments', () => jest.requireActual('@/sdk/payments/index.web'));
jest.mock('@/sdk/receipt-printer', () => jest.requireActual('@/sdk/receipt-printer/printersForTests'));
jest.mock('@/sdk/screen-brightness', () => jest.requireActual('@/sdk/screen-brightness/index.web'));
jest.mock('@/sdk/store-review', () => jest.requireActual('@/sdk/store-review/index.web'));
jest.mock('@/sdk/support-chat', () => jest.requireActual('@/sdk/support-chat/index.web'));
jest.mock('@/sdk/tracking', () => jest.requireActual('@/sdk/tracking/index.web'));
jest.mock('@/sdk/view-capture', () => ({
  withPicture: (_: unknown, use: (fileUrl: string) => Promise<void>) => use('file:///paper.png'),
}));
jest.mock('@/sdk/web-view', () => ({ WebView: () => null }));

// The app is in front.
AppState.currentState = 'active';

// Traces for developers.
console.debug = () => {};
