import AsyncStorage from '@react-native-async-storage/async-storage';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { errorReports } from '@/sdk/error-reports';
import { useBrandingContext } from './BrandingContext';
import { BrandingProvider } from './BrandingProvider';
import { requestBrandingEarly } from './loadBranding';

const PATH = 'anonymous/branding/get-branding-and-attendant-mode-data';

beforeEach(async () => {
  jest.useFakeTimers();
});

afterEach(() => jest.useRealTimers());

const getRequests = () => sandbox.requests.filter(request => request.path === PATH);

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function start() {
  const view = render(
    <BrandingProvider>
      <TenantName />
    </BrandingProvider>,
  );
  await pass(0);
  return view;
}

function TenantName() {
  return <Text>{`Welcome to ${useBrandingContext().info?.name}`}</Text>;
}

test('the branding that was asked for early is not asked for again', async () => {
  requestBrandingEarly();
  await start();
  expect(screen.getByText('Welcome to Dunbrisk')).toBeTruthy();
  expect(getRequests()).toHaveLength(1);
});

test('an early request that was refused is no news, and is made again', async () => {
  sandbox.failNext(PATH, 503);
  requestBrandingEarly();
  await start();
  expect(screen.getByText('Welcome to Dunbrisk')).toBeTruthy();
  expect(errorReports.capture).not.toHaveBeenCalled();
});

test('at the next start the server confirms the stored copy instead of sending it', async () => {
  (await start()).unmount();
  jest.mocked(AsyncStorage.setItem).mockClear();
  await start();
  expect(screen.getByText('Welcome to Dunbrisk')).toBeTruthy();
  expect(getRequests()[1]?.body).toEqual({ validate: { validate: true, version: expect.any(String) } });
  expect(AsyncStorage.setItem).not.toHaveBeenCalled();
});

test('two failures are waited out, for two and for four seconds', async () => {
  sandbox.failNext(PATH, 500);
  sandbox.failNext(PATH, 500);
  await start();
  await pass(1999);
  expect(getRequests()).toHaveLength(1);
  await pass(1);
  expect(getRequests()).toHaveLength(2);
  await pass(4000);
  expect(screen.getByText('Welcome to Dunbrisk')).toBeTruthy();
});

test('after the third failure the user may try again', async () => {
  sandbox.failAlways(PATH, 500);
  await start();
  await pass(6000);
  expect(screen.getByText('Something went wrong')).toBeTruthy();

  sandbox.recover();
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await pass(0);
  expect(screen.getByText('Welcome to Dunbrisk')).toBeTruthy();
});
