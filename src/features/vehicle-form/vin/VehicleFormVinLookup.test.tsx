import { SAMPLE_VIN } from '@sandbox/data/createData';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { outsideNavigate } from '@/core';
import { camerasForTests } from '@/sdk/camera/cameraForTests';
import { VehicleFormVinLookup } from './VehicleFormVinLookup';

jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'));

async function scan() {
  render(<VehicleFormVinLookup />, { wrapper: inCustomerApp() });
  await screen.findByText('Scan for VIN');
  await waitFor(() => expect(camerasForTests.scanner).toBeDefined());
  await act(async () => camerasForTests.scanner?.onReady());
  await act(async () => camerasForTests.scanner?.onScan(SAMPLE_VIN));
}

test('the form is back when the vehicle is found', async () => {
  await scan();
  await waitFor(() => expect(getRoute()).toEqual(['Root']), { timeout: 5000 });
});

test('whoever has gone on to another screen by then stays there', async () => {
  const answer = sandbox.holdNext('evox/look-up-vin');
  await scan();
  act(() => outsideNavigate('Game'));
  answer();
  // With the colours the form is filled.
  await waitFor(() => expect(sandbox.requests.at(-1)).toMatchObject({ path: 'user/evox/get-colors', status: 200 }), {
    timeout: 5000,
  });
  await act(async () => {});
  expect(getRoute()[0]).toBe('Game');
});
