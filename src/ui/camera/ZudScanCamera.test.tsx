import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { TenantContextProvider } from '@/core';
import { showAlert } from '@/sdk/alerts';
import { cameraPermission, camerasForTests } from '@/sdk/camera/cameraForTests';
import { errorReports } from '@/sdk/error-reports';
import { ALL_BAR_CODE_SETTINGS } from './scanSettings';
import { ZudScanCamera, type ZudScanCameraProps } from './ZudScanCamera';

jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'));
jest.mock('@/sdk/alerts', () => ({ showAlert: jest.fn() }));
jest.useFakeTimers();

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  Object.assign(camerasForTests, { permission: 'granted', answer: 'granted' });
});

const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const isCameraOn = () => camerasForTests.scanner !== undefined;
const getReady = () => act(async () => camerasForTests.scanner?.onReady());

/** The readings come within one frame, as those of a code that stays before the lens. */
const read = (...texts: string[]) =>
  act(async () => {
    const scanner = camerasForTests.scanner;
    for (const text of texts) {
      scanner?.onScan(text);
      await null;
      await null;
      await null;
    }
  });

function draw(props: Partial<ZudScanCameraProps> = {}) {
  return (
    <TenantContextProvider value={{ tenantKey: 'DUNBRISK' }}>
      <ZudScanCamera
        onDataScanned={() => {}}
        barcodeScannerSettings={ALL_BAR_CODE_SETTINGS}
        permissionsDeniedMessage="Allow access to scan"
        isFocused
        cameraContent={<Text>Hold it here</Text>}
        {...props}
      />
    </TenantContextProvider>
  );
}

async function renderReadyCamera(onDataScanned: ZudScanCameraProps['onDataScanned']) {
  renderWithTheme(draw({ onDataScanned }));
  await wait(0);
  await wait(200);
  await getReady();
}

test.each([
  ['a code', 'abc-1', 'abc-1'],
  ['one question mark before it, and blanks around it', '?? abc 1 ', '? abc 1'],
  ['blanks after the question mark', '?  abc', 'abc'],
])('%s is cleaned up', async (_, text, code) => {
  const onDataScanned = jest.fn();
  await renderReadyCamera(onDataScanned);
  await read('', text);
  expect(onDataScanned.mock.calls).toEqual([[code]]);
});

test('while a code is handled the camera is gone, and further readings are refused', async () => {
  let finish = () => {};
  const handle = jest.fn(() => new Promise<void>(resolve => (finish = resolve)));
  await renderReadyCamera(handle);

  await read('first', 'first', 'second');
  expect(handle.mock.calls).toEqual([['first']]);
  expect(isCameraOn()).toBe(false);
  expect(screen.getByLabelText('Loading')).toBeVisible();

  await act(async () => finish());
  expect(isCameraOn()).toBe(true);
  await read('too early');
  await getReady();
  await read('second');
  expect(handle.mock.calls).toEqual([['first'], ['second']]);
});

test('a handler that is done at once also gets one reading until the screen shows what came of it', async () => {
  const handle = jest.fn();
  await renderReadyCamera(handle);
  await read('code', 'code', 'code');
  expect(handle).toHaveBeenCalledTimes(1);

  await read('next');
  expect(handle).toHaveBeenLastCalledWith('next');
});

test('a handler that fails is reported, and the camera comes back', async () => {
  const failure = new Error('No such code');
  await renderReadyCamera(() => Promise.reject(failure));
  await read('code');
  expect(isCameraOn()).toBe(true);
  expect(errorReports.capture).toHaveBeenCalledWith(expect.objectContaining({ error: failure }));
});

test('the camera runs only while its screen is in front, and starts a moment later', async () => {
  const { rerender } = renderWithTheme(draw());
  await wait(0);
  await wait(199);
  expect(isCameraOn()).toBe(false);

  rerender(draw({ isFocused: false }));
  await wait(5000);
  expect(isCameraOn()).toBe(false);

  rerender(draw());
  await wait(200);
  expect(isCameraOn()).toBe(true);
  expect(screen.getByText('Hold it here')).toBeVisible();

  rerender(draw({ isFocused: false }));
  expect(isCameraOn()).toBe(false);
});

test('a camera that could not start is reported and tried again, unless its screen has gone', async () => {
  const { rerender } = renderWithTheme(draw());
  await wait(0);
  await wait(200);
  const fail = () => act(async () => camerasForTests.scanner?.onMountError(new Error('In use')));

  await fail();
  expect(errorReports.capture).toHaveBeenCalledTimes(1);
  await wait(999);
  expect(isCameraOn()).toBe(false);
  await wait(1);
  expect(isCameraOn()).toBe(true);

  await fail();
  rerender(draw({ isFocused: false }));
  await wait(5000);
  expect(isCameraOn()).toBe(false);
});

test('a ready camera focuses anew every two seconds', async () => {
  await renderReadyCamera(() => {});
  expect(camerasForTests.scanner?.autofocus).toBe(true);
  await wait(1999);
  act(() => jest.advanceTimersByTime(1));
  expect(camerasForTests.scanner?.autofocus).toBe(false);
  await wait(1);
  expect(camerasForTests.scanner?.autofocus).toBe(true);
});

test.each([
  ['has yet to decide', 'undetermined'],
  ['allowed it for one time', 'denied'],
] as const)('who %s is asked for the camera; refused, they can try again', async (_, permission) => {
  Object.assign(camerasForTests, { permission, answer: 'denied' });
  renderWithTheme(draw());
  expect(screen.getByLabelText('Loading')).toBeVisible();
  await wait(0);
  expect(showAlert).toHaveBeenCalledWith('Camera Access Required', 'Allow access to scan', expect.anything());
  expect(screen.getByText('Camera Access Requested')).toBeVisible();

  camerasForTests.answer = 'granted';
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  await wait(200);
  expect(isCameraOn()).toBe(true);
  expect(cameraPermission.request).toHaveBeenCalledTimes(2);
});
