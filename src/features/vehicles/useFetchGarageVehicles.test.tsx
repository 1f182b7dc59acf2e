import { describeAccount } from '@sandbox/resources/accounts/describeUser';
import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import { useFetchGarageVehicles } from './useFetchGarageVehicles';

const COLORS = 'evox/get-color-data';

test('a vehicle that has missed its colour is worth asking again, also when another request has brought it', async () => {
  const { result } = renderHook(useFetchGarageVehicles, { wrapper: inCustomerApp() });
  await waitFor(() => expect(result.current).toBeTruthy());
  const { fetchGarageVehicles, hasFailedColors } = result.current;
  const vehicles = sandbox.data.accounts
    .filter(({ holderId }) => holderId === 'user-member')
    .flatMap(account => describeAccount(sandbox.data, account).accountVehicles);

  const release = sandbox.holdNext(COLORS);
  sandbox.requests.length = 0;
  const first = fetchGarageVehicles(vehicles);
  await waitFor(() => expect(sandbox.requests.some(({ path }) => path.endsWith(COLORS))).toBe(true));
  sandbox.failNext(COLORS, 500);
  const second = await fetchGarageVehicles(vehicles);
  expect(second).toMatchObject([{ make: 'Unknown' }]);

  release();
  expect(hasFailedColors(await first)).toBe(false);
  expect(hasFailedColors(second)).toBe(true);
});
