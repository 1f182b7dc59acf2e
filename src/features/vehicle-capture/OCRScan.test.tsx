import { inCustomerApp } from '@test/inCustomerApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { VIN_REGEX } from '@/common';
import { camerasForTests } from '@/sdk/camera/cameraForTests';
import { EScanType } from './EScanType';
import { OCRScan } from './OCRScan';

jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'));
jest.mock('@/sdk/alerts', () => ({ showAlert: jest.fn() }));

const VIN = '1WASH234X5CA12345';

const onOCRScanned = jest.fn();
const afterOCRScanned = jest.fn();
const onLeaveOCRScanFlow = jest.fn();
const user = userEvent.setup();

beforeEach(() => {
  camerasForTests.permission = 'granted';
  onOCRScanned.mockResolvedValue({ success: true, data: 'Outback' });
});

function open(scanType: EScanType, more: Partial<Parameters<typeof OCRScan>[0]> = {}) {
  render(
    <OCRScan
      scanType={scanType}
      itemName="Number"
      regExpArray={[VIN_REGEX]}
      scanScreenConfig={{ headerText: 'Scan It' }}
      onOCRScanned={onOCRScanned}
      afterOCRScanned={afterOCRScanned}
      leaveOCRScanFlowText="Go On Without"
      onLeaveOCRScanFlow={onLeaveOCRScanFlow}
      {...more}
    />,
    { wrapper: inCustomerApp('attendant') },
  );
  return screen.findByText('Scan It');
}

async function hold(...codes: string[]) {
  await waitFor(() => expect(camerasForTests.scanner).toBeDefined());
  await act(async () => camerasForTests.scanner?.onReady());
  for (const code of codes) await act(async () => camerasForTests.scanner?.onScan(code));
}

test('other codes beside a VIN are passed over until the VIN is seen, and the caller gets what was found', async () => {
  await open(EScanType.VIN);
  await hold('https://car.test', '0123456789', VIN);
  expect(onOCRScanned.mock.calls).toEqual([[VIN]]);
  expect(await screen.findByText('Successfully identified vehicle')).toBeVisible();
  expect(afterOCRScanned).not.toHaveBeenCalled();
  await waitFor(() => expect(afterOCRScanned.mock.calls).toEqual([[{ success: true, data: 'Outback' }]]));
});

test('what was not found can be typed anew, in capitals and checked, or left', async () => {
  onOCRScanned.mockResolvedValue({ success: false });
  await open(EScanType.VIN);
  await hold(VIN);
  expect(await screen.findByText(`Vehicle info not found for Number ${VIN}`)).toBeVisible();
  await user.press(screen.getByText('Go On Without'));
  expect(onLeaveOCRScanFlow).toHaveBeenCalledTimes(1);

  await user.press(screen.getByText('Re-Enter Number'));
  const field = screen.getByLabelText('Number');
  expect(field).toHaveDisplayValue(VIN);
  fireEvent.changeText(field, '1wash');
  expect(screen.getByText('Invalid Number')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Search' })).toBeDisabled();

  onOCRScanned.mockResolvedValue({ success: false, errorMessage: 'It is not yours.' });
  fireEvent.changeText(field, '2wash234x5ca12345');
  await user.press(screen.getByText('Search'));
  expect(onOCRScanned).toHaveBeenLastCalledWith('2WASH234X5CA12345');
  expect(await screen.findByText('It is not yours.')).toBeVisible();
});

test('after a look-up that fails one can scan again, also the same code', async () => {
  onOCRScanned.mockRejectedValueOnce(new Error('Offline'));
  await open(EScanType.VIN);
  await hold(VIN);
  await screen.findByText('Could not analyze image, please restart the process.');
  await hold(VIN);
  await waitFor(() => expect(afterOCRScanned).toHaveBeenCalledTimes(1));
  expect(onOCRScanned.mock.calls).toEqual([[VIN], [VIN]]);
});

test('photos are taken until the server finds a plate on one, also after one that failed', async () => {
  sandbox.data.platesOnPhotos = ['abc123', 'xyz789'];
  camerasForTests.takePhoto.mockRejectedValueOnce(new Error('Blurred'));
  await open(EScanType.LicensePlate);
  await pressText('Start Scan');
  await waitFor(() => expect(onOCRScanned.mock.calls).toEqual([['ABC123']]));
});

test('after five photos without a plate the search ends', async () => {
  sandbox.data.platesOnPhotos = [];
  await open(EScanType.LicensePlate);
  await pressText('Start Scan');
  expect(await screen.findByText('Could not detect any license plate. Please try again.')).toBeVisible();
  expect(sandbox.requests.filter(({ path }) => path === 'attendant/ocr/recognize-plate')).toHaveLength(5);
});

test('a plate that is found after the user turned to the keyboard changes nothing', async () => {
  const answer = sandbox.holdNext('ocr/recognize-plate');
  await open(EScanType.LicensePlate);
  await pressText('Start Scan');
  await user.press(screen.getByText('Enter Manually'));
  await act(async () => answer());
  expect(screen.getByLabelText('Number')).toHaveDisplayValue('');
  expect(onOCRScanned).not.toHaveBeenCalled();
});

test('without the camera there still is the keyboard', async () => {
  Object.assign(camerasForTests, { permission: 'denied', answer: 'denied' });
  render(
    <OCRScan
      scanType={EScanType.VIN}
      itemName="VIN"
      regExpArray={[VIN_REGEX]}
      scanScreenConfig={{}}
      onOCRScanned={onOCRScanned}
      leaveOCRScanFlowText=""
      onLeaveOCRScanFlow={onLeaveOCRScanFlow}
      customScanScreenButton={{ text: 'Cancel' }}
    />,
    { wrapper: inCustomerApp() },
  );
  expect(await screen.findByText('Camera Access Requested')).toBeVisible();
  expect(screen.queryByText('Cancel')).toBeNull();
  await user.press(screen.getByText('Enter Manually'));
  expect(screen.getByLabelText('VIN')).toBeVisible();
});
