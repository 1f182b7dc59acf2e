import AsyncStorage from '@react-native-async-storage/async-storage';
import { createSandbox } from '@sandbox/createSandbox';
import { MONONA, placePhone } from './phoneLocation';
import { secureEntries } from './secureEntries';

/** The platform that the app talks to. Before each test it is as new, and so is the phone's storage. */
export const sandbox = createSandbox();

beforeEach(async () => {
  jest.clearAllMocks();
  Object.assign(sandbox, createSandbox());
  jest.spyOn(globalThis, 'fetch').mockImplementation(sandbox.fetch);
  // Whatever is reported is printed too. Tests that mean it look into `errorReports`.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  placePhone(MONONA);
  secureEntries.clear();
  await AsyncStorage.clear();
});

// Requests that wait for live updates would outlast their test.
afterEach(() => void sandbox.hub.cut());
