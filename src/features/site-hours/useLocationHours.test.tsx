import { inCustomerApp } from '@test/inCustomerApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useLocationHours } from './useLocationHours';

const getReads = () => sandbox.requests.filter(({ path }) => path.endsWith('kioskAutomation'));

/** At a site that gives no washes while it is closed, and that is closed at any time. */
function closeSite() {
  const site = sandbox.data.sites.find(({ id }) => id === 2);
  if (site) site.prevent_wash_redemption_when_closed = true;
  sandbox.data.tables.kioskAutomation = [{ location_id: 'site-2', ...everyDay('00:00:00', '00:00:00') }];
}

const everyDay = (opens: string, closes: string) =>
  Object.fromEntries(
    ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'].flatMap(day => [
      [`${day}_open_time`, opens],
      [`${day}_close_time`, closes],
    ]),
  );

function useHoursHere() {
  const { currentLocation } = useLocationContext();
  return { currentLocation, ...useLocationHours(currentLocation) };
}

async function start() {
  const { result } = renderHook(useHoursHere, { wrapper: inCustomerApp() });
  await waitFor(() => expect(result.current?.currentLocation?.id).toBe(2));
  return result;
}

test('a site that gives washes at any time is open, whatever its hours', async () => {
  closeSite();
  for (const site of sandbox.data.sites) site.prevent_wash_redemption_when_closed = false;
  const result = await start();
  expect(result.current.isLocationOpen).toBe(true);
  expect(getReads()).toEqual([]);
});

test('a closed site says so, once its hours are known', async () => {
  closeSite();
  const release = sandbox.holdNext('kioskAutomation');
  const result = await start();
  const onClose = jest.fn();
  act(() => result.current.showLocationClosedModal(onClose));
  expect(result.current.isLocationOpen).toBe(false);
  expect(screen.queryByText('Close')).toBeNull();

  release();
  await waitFor(() => expect(result.current.loadingLocationHours).toBe(false));
  expect(result.current.isLocationOpen).toBe(false);
  act(() => result.current.showLocationClosedModal(onClose));
  await pressText('Close');
  expect(onClose).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(screen.queryByText('Close')).not.toBeOnTheScreen());
});

test('a site whose hours can not be read is open', async () => {
  closeSite();
  sandbox.failNext('kioskAutomation', 500);
  const result = await start();
  expect(await screen.findByText('Error fetching location open hours. Please try again.')).toBeOnTheScreen();
  expect(result.current.isLocationOpen).toBe(true);
});
