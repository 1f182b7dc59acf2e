import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import { useGetIntegrationVehicleInfo } from './useGetIntegrationVehicleInfo';

test.each([
  ['no tag anywhere', null, undefined, undefined, false],
  ['a tag that has yet to reach the site', 'NEW', 'OLD', 'NEW', true],
  ['a tag that the site knows', 'NEW', 'NEW', 'NEW', false],
])('%s', async (_, rfid, known, rfidNumber, rfidIntegrationInProgress) => {
  const vehicle = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles[0];
  Object.assign(vehicle ?? {}, { rfid, rfid_integration_id: 4 });
  if (known) {
    sandbox.data.integrationVehicles.push({ id: 1, vehicleId: 201, integration_id: 4, rfid: known, error: null });
  }
  const { result } = renderHook(() => useGetIntegrationVehicleInfo({ id: 201 }, 4), { wrapper: inCustomerApp() });
  await waitFor(() => expect(result.current?.loading).toBe(false));
  expect(result.current).toMatchObject({ rfidNumber, rfidIntegrationInProgress });
});
