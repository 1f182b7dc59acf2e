import { SessionForTests } from '@test/SessionForTests';
import { sandbox } from '@test/sandbox';
import { setAppState } from '@test/setAppState';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { findPlace } from '@/sdk/geocoding';
import * as device from '@/sdk/location';
import { createPositionFix } from './createPositionFix';
import { RefreshLocationEvent } from './RefreshLocationEvent';
import { useLocationContextProvider } from './useLocationContextProvider';

jest.mock('@/sdk/geocoding', () => ({ findPlace: jest.fn() }));
jest.mock('@/sdk/location', () => ({
  PermissionStatus: { GRANTED: 'granted', DENIED: 'denied', UNDETERMINED: 'undetermined' },
  areLocationServicesEnabled: jest.fn(),
  getLocationPermission: jest.fn(),
  requestLocationPermission: jest.fn(),
  getPosition: jest.fn(),
  watchPosition: jest.fn(),
}));

const LIST = 'dunbrisk-locations/get-dunbrisk-locations-for-mobile';
const CAPITOL_EAST = { latitude: 43.1012, longitude: -89.3521 };
const MIDDLETON = { latitude: 43.0946, longitude: -89.5292 };
const MONONA = { latitude: 43.0571, longitude: -89.3266 };
const NEAR_MONONA = { latitude: 43.0501, longitude: -89.3266 };

const { GRANTED, DENIED, UNDETERMINED } = device.PermissionStatus;
const phone = jest.mocked(device);
let moveTo: (place: typeof MONONA) => void;
let failToWatch: () => void;
const stopWatching = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.mocked(findPlace).mockReset().mockResolvedValue(undefined);

  phone.areLocationServicesEnabled.mockResolvedValue(true);
  phone.getLocationPermission.mockResolvedValue(permission(UNDETERMINED));
  phone.requestLocationPermission.mockResolvedValue(permission(GRANTED));
  phone.watchPosition.mockImplementation((onPosition, onFailure) => {
    moveTo = place => act(() => onPosition(createPositionFix(place)));
    failToWatch = () => act(() => onFailure(new Error('No provider')));
    return stopWatching;
  });
});

afterEach(() => jest.useRealTimers());

const permission = (status: device.PermissionStatus) => ({
  status,
  granted: status === GRANTED,
  canAskAgain: true,
  isApproximate: false,
});

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function start({ zipCode = '', userPermissions = [] as string[] } = {}) {
  const wrapper = ({ children }: PropsWithChildren) => (
    <SessionForTests userPermissions={userPermissions}>{children}</SessionForTests>
  );
  const view = renderHook(({ userZipCode }: { userZipCode: string }) => useLocationContextProvider({ userZipCode }), {
    wrapper,
    initialProps: { userZipCode: zipCode },
  });
  await pass(0);
  return view;
}

describe('the list of sites', () => {
  const countRequests = () => sandbox.requests.filter(({ path }) => path.endsWith(LIST)).length;

  test('is asked for again after a failure, at growing intervals, and nobody waits meanwhile', async () => {
    sandbox.failAlways(LIST, 500);
    const { result } = await start();
    moveTo(MONONA);
    expect(result.current).toMatchObject({
      locations: [],
      isRetryingLocations: true,
      loadingClosestLocationByGeoLocation: false,
    });

    await pass(2000);
    await pass(3999);
    expect(countRequests()).toBe(2);
    sandbox.recover();
    await pass(1);
    expect(result.current.currentLocation?.name).toBe('Monona Shore');

    await pass(600_000);
    expect(countRequests()).toBe(3);
  });

  test('may be empty, which is an answer', async () => {
    sandbox.data.sites = [];
    const { result } = await start();
    moveTo(MONONA);
    await pass(600_000);
    expect(result.current).toMatchObject({
      locationsWithDistance: [],
      isRetryingLocations: false,
      loadingClosestLocationByGeoLocation: false,
    });
    expect(countRequests()).toBe(1);
  });

  test('is that of the latest request, and stays when a later one fails', async () => {
    const release = sandbox.holdNext(LIST);
    const { result } = await start();
    sandbox.data.sites = sandbox.data.sites.slice(0, 2);
    await act(async () => expect(await result.current.refreshLocations()).toBe(true));
    release();
    await pass(0);
    expect(result.current.locations).toHaveLength(2);

    sandbox.failNext(LIST, 500);
    await act(async () => expect(await result.current.refreshLocations()).toBe(true));
    expect(result.current).toMatchObject({ loadingLocations: false, locations: [{ id: 1 }, { id: 2 }] });
  });
});

describe('the user', () => {
  test('is at the site whose radius they are in, and near the closest one otherwise', async () => {
    const { result } = await start();
    moveTo(MONONA);
    expect(result.current.currentLocation?.name).toBe('Monona Shore');

    moveTo(NEAR_MONONA);
    expect(result.current.currentLocation).toBeUndefined();
    expect(result.current.closestLocationByGeoLocation?.name).toBe('Monona Shore');
    expect(result.current.locationsWithDistance[0]?.distanceToUser).toBeCloseTo(778, -1);
  });

  test('who walks about a site stays at the same record of it, so that nothing loads again', async () => {
    jest.mocked(findPlace).mockResolvedValue(MONONA);
    const { result } = await start({ zipCode: '53716' });
    const getSites = () => [
      result.current.currentLocation,
      result.current.closestLocationByGeoLocation,
      result.current.closestLocationByZipCode,
    ];
    moveTo(MONONA);
    const [site] = getSites();
    expect(site?.name).toBe('Monona Shore');

    moveTo({ ...MONONA, latitude: MONONA.latitude + 0.0001 });
    for (const record of getSites()) expect(record).toBe(site);
  });

  test.each([
    ['a customer', [], undefined, 'Hilldale'],
    ['staff', ['Attendant'], 'Middleton Springs', 'Middleton Springs'],
  ])('as %s at a site that is yet to open', async (_, userPermissions, current, closest) => {
    const { result } = await start({ userPermissions });
    moveTo(MIDDLETON);
    expect(result.current.currentLocation?.name).toBe(current);
    expect(result.current.closestLocationByGeoLocation?.name).toBe(closest);
  });

  test('stays at the site that the app is locked to', async () => {
    const { result } = await start();
    moveTo(MONONA);
    act(() => result.current.setOverrideUserLocation(sandbox.data.sites[0]));
    expect(result.current.currentLocation?.name).toBe('Capitol East');
  });

  test('is where a developer says, also without permission', async () => {
    phone.requestLocationPermission.mockResolvedValue(permission(DENIED));
    const { result } = await start();
    act(() => result.current.handleOverrideUserCoordinates(CAPITOL_EAST));
    expect(result.current).toMatchObject({ currentLocation: { name: 'Capitol East' }, userLatitude: 43.1012 });
    expect(result.current.closestLocationByGeoLocation).toBeUndefined();

    act(() => result.current.handleOverrideUserCoordinates());
    expect(result.current.userLocation).toBeUndefined();
  });
});

describe('without the permission, the closest site', () => {
  beforeEach(() => phone.requestLocationPermission.mockResolvedValue(permission(DENIED)));

  test.each([
    ['', NEAR_MONONA, 'Monona Shore'],
    [', unless it is yet to open', MIDDLETON, 'Hilldale'],
  ])('is that of the zip code%s', async (_, place, name) => {
    jest.mocked(findPlace).mockResolvedValue(place);
    const { result } = await start({ zipCode: '53713' });
    expect(result.current).toMatchObject({
      loadingClosestLocationByGeoLocation: false,
      closestLocationByGeoLocation: undefined,
      closestLocationByZipCode: { name },
    });
  });

  test.each([
    ['53717', 'Fitchburg Commons'],
    ['53590-1234', 'Sun Prairie'],
    ['90210', 'Capitol East'],
  ])('of %s is found by the zip codes of the sites where the device can not place it', async (zipCode, name) => {
    jest.mocked(findPlace).mockRejectedValue(new Error('Not authorized to use location services'));
    const { result } = await start({ zipCode });
    expect(result.current.closestLocationByZipCode?.name).toBe(name);
  });

  test('follows a change of the zip code, whichever answer comes last', async () => {
    const answers: ((place: typeof MONONA) => void)[] = [];
    jest.mocked(findPlace).mockImplementation(() => new Promise(resolve => answers.push(resolve)));
    const { result, rerender } = await start({ zipCode: '53704' });
    rerender({ userZipCode: '53716' });
    await act(async () => answers[1]?.(MONONA));
    await act(async () => answers[0]?.(CAPITOL_EAST));
    expect(result.current.closestLocationByZipCode?.name).toBe('Monona Shore');
  });
});

describe('nobody waits for a position that does not come', () => {
  test.each<[string, () => unknown]>([
    ['the services are off', () => phone.areLocationServicesEnabled.mockResolvedValue(false)],
    ['the check of the services fails', () => phone.areLocationServicesEnabled.mockRejectedValue(new Error('x'))],
    ['the permission is denied', () => phone.requestLocationPermission.mockResolvedValue(permission(DENIED))],
    ['the request for the permission fails', () => phone.requestLocationPermission.mockRejectedValue(new Error('x'))],
  ])('when %s', async (_, prepare) => {
    prepare();
    const { result } = await start();
    expect(result.current.permissionState.isCheckingPermissions).toBe(false);
    expect(result.current.loadingUserLocation).toBe(false);
  });

  test('when the watch can not start', async () => {
    const { result } = await start();
    expect(result.current.loadingUserLocation).toBe(true);
    failToWatch();
    expect(result.current.loadingUserLocation).toBe(false);
  });

  test('after ten seconds, and a later one still counts', async () => {
    const { result } = await start();
    await pass(9999);
    expect(result.current.loadingUserLocation).toBe(true);
    await pass(1);
    expect(result.current.loadingUserLocation).toBe(false);
    moveTo(MONONA);
    expect(result.current.currentLocation?.name).toBe('Monona Shore');
  });
});

test('location that is switched on later leads to the question for the permission', async () => {
  phone.areLocationServicesEnabled.mockResolvedValueOnce(false);
  const { result } = await start();
  expect(phone.requestLocationPermission).not.toHaveBeenCalled();
  await setAppState('active');
  moveTo(MONONA);
  expect(result.current.currentLocation?.name).toBe('Monona Shore');
});

test('a permission that is given in the settings is noticed, and nobody is asked again', async () => {
  phone.requestLocationPermission.mockResolvedValue(permission(DENIED));
  const { result } = await start();
  phone.getLocationPermission.mockResolvedValue(permission(GRANTED));
  await setAppState('active');
  moveTo(MONONA);
  expect(result.current.currentLocation?.name).toBe('Monona Shore');
  expect(phone.requestLocationPermission).toHaveBeenCalledTimes(1);
});

test('a watch that the device has ended begins anew', async () => {
  const { result } = await start();
  failToWatch();
  phone.watchPosition.mockClear();
  await pass(60_000);
  expect(phone.watchPosition).toHaveBeenCalledTimes(1);
  moveTo(MONONA);
  expect(result.current.currentLocation?.name).toBe('Monona Shore');
});

test('a fresh position is taken on request, and on the request of a link', async () => {
  const { result } = await start();
  phone.getPosition.mockResolvedValueOnce(createPositionFix(MONONA));
  await act(() => result.current.refreshUserLocation());
  expect(phone.getPosition).toHaveBeenLastCalledWith({ precise: true });
  expect(result.current.currentLocation?.name).toBe('Monona Shore');

  phone.getPosition.mockResolvedValueOnce(createPositionFix(CAPITOL_EAST));
  await act(async () => RefreshLocationEvent.emit());
  expect(result.current.currentLocation?.name).toBe('Capitol East');

  phone.getPosition.mockRejectedValueOnce(new Error('No signal'));
  await act(() => expect(result.current.refreshUserLocation()).rejects.toThrow('No signal'));
  expect(result.current.loadingUserLocation).toBe(false);
});

test('the device is no longer watched once the user has left', async () => {
  const { unmount } = await start();
  moveTo(MONONA);
  expect(stopWatching).not.toHaveBeenCalled();
  unmount();
  expect(stopWatching).toHaveBeenCalledTimes(1);
});

test('without permission a fresh position is refused', async () => {
  phone.requestLocationPermission.mockResolvedValue(permission(DENIED));
  const { result } = await start();
  await expect(result.current.refreshUserLocation()).rejects.toThrow(
    'Location permissions are not granted. Can not force refresh user location',
  );
});
