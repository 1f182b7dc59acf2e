import { press } from '@test/press';
import { ThemeForTests } from '@test/renderWithTheme';
import { SessionForTests } from '@test/SessionForTests';
import { sandbox } from '@test/sandbox';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { FlatList } from 'react-native';
import { ModalContext } from '@/core';
import { findPlace } from '@/sdk/geocoding';
import { openLink } from '@/sdk/links';
import { GlobalRefreshProvider } from '@/ui';
import { EkLocationsList } from './EkLocationsList';
import { LocationContextProvider } from './LocationContext';
import { LocationsSearchableMapList } from './LocationsSearchableMapList';
import type { Site } from './Site';
import { useLocationContextProvider } from './useLocationContextProvider';
import { ZudLocationInfo } from './ZudLocationInfo';

jest.mock('@/sdk/geocoding', () => ({ findPlace: jest.fn() }));
jest.mock('@/sdk/links', () => ({ openLink: jest.fn(async () => {}) }));
// The device stands at the site "Monona Shore".
jest.mock('@/sdk/location', () => ({
  PermissionStatus: { GRANTED: 'granted', DENIED: 'denied', UNDETERMINED: 'undetermined' },
  areLocationServicesEnabled: async () => true,
  getLocationPermission: async () => ({ status: 'granted', granted: true, canAskAgain: true }),
  watchPosition(onPosition: (position: object) => void) {
    onPosition({ coords: { latitude: 43.0571, longitude: -89.3266 }, timestamp: 0 });
    return () => {};
  },
}));

const CHICAGO = { latitude: 41.8781, longitude: -87.6298 };
const showError = jest.fn();
const user = userEvent.setup();

beforeEach(() => {
  jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation(() => {});
  const [site] = sandbox.data.sites;
  sandbox.data.sites.push({
    ...(site as Site),
    id: 50,
    name: 'Chicago Loop',
    city__c: 'Chicago',
    zip_code__c: '60604',
    geolocation__latitude__s: CHICAGO.latitude,
    geolocation__longitude__s: CHICAGO.longitude,
  });
});

async function open(element: React.ReactElement) {
  render(
    <ThemeForTests>
      <SessionForTests>
        <GlobalRefreshProvider>
          <Locations>{element}</Locations>
        </GlobalRefreshProvider>
      </SessionForTests>
    </ThemeForTests>,
  );
  await screen.findByText('Monona Shore');
}

function Locations({ children }: PropsWithChildren) {
  return (
    <ModalContext value={{ ...use(ModalContext), showError }}>
      <LocationContextProvider value={useLocationContextProvider({})}>{children}</LocationContextProvider>
    </ModalContext>
  );
}

const marker = (name: string) => screen.queryByRole('button', { name: new RegExp(`^${name}, `) });
const rows = () => screen.getAllByText(/^(Monona Shore|Capitol East|Chicago Loop)$/).map(({ props }) => props.children);
const scrolledTo = () => jest.mocked(FlatList.prototype.scrollToIndex).mock.lastCall?.[0].index;

async function search(text: string) {
  const field = screen.getByLabelText('Enter Zip code or city and state');
  await user.clear(field);
  await user.type(field, text, { submitEditing: true });
}

test('a search moves the map there and the list to the nearest site, and a reset brings both back', async () => {
  jest.mocked(findPlace).mockResolvedValue(CHICAGO);
  await open(<LocationsSearchableMapList />);
  await waitFor(() => expect(marker('Monona Shore')).toBeVisible());
  expect(marker('Chicago Loop')).toBeNull();

  await search('Chicago, IL');
  expect([marker('Monona Shore'), marker('Chicago Loop')]).toEqual([null, expect.anything()]);
  expect(rows()).toEqual(['Monona Shore', 'Capitol East', 'Chicago Loop']);
  expect(scrolledTo()).toBe(7);

  await user.press(screen.getByLabelText('Clear search'));
  expect(marker('Monona Shore')).toBeVisible();
  expect(scrolledTo()).toBe(0);
});

test('a place that is typed while the sites are still to come stays', async () => {
  const arrive = sandbox.holdNext('get-dunbrisk-locations-for-mobile');
  const opened = open(<LocationsSearchableMapList />);
  const field = screen.getByLabelText('Enter Zip code or city and state');
  await user.type(field, '5371');
  arrive();
  await opened;
  await waitFor(() => expect(marker('Monona Shore')).toBeVisible());
  expect(field).toHaveDisplayValue('5371');
});

test('a place that is found after the search was cleared moves nothing', async () => {
  let answer: (place: typeof CHICAGO) => void = () => {};
  jest.mocked(findPlace).mockReturnValue(new Promise(resolve => (answer = resolve)));
  await open(<LocationsSearchableMapList />);
  await search('Chicago, IL');
  await user.press(screen.getByLabelText('Clear search'));
  await act(async () => answer(CHICAGO));
  expect(marker('Monona Shore')).toBeVisible();
});

test.each(['1 Capitol Sq, Chicago', '60601', 'Somewhere, IL 60602-1234'])(
  'where the device looks nothing up, "%s" leads to the site that fits it',
  async address => {
    jest.mocked(findPlace).mockRejectedValue(new Error('Not authorized to use location services'));
    await open(<LocationsSearchableMapList />);
    await search(address);
    expect(marker('Chicago Loop')).toBeVisible();
  },
);

test.each(['90210', 'Madison, NJ 07940-1234'])(
  'where the device looks nothing up, "%s" leads to no site at the other end of the country',
  async address => {
    jest.mocked(findPlace).mockRejectedValue(new Error('Not authorized to use location services'));
    await open(<LocationsSearchableMapList />);
    await search(address);
    expect(showError).toHaveBeenCalledWith('Address could not be found', 'Not Found');
  },
);

test.each([
  ['is not known', () => Promise.resolve(undefined)],
  ['can not be looked up', () => Promise.reject(new Error('Not authorized to use location services'))],
])('a place that %s is said not to be found, each time', async (_, answer) => {
  jest.mocked(findPlace).mockImplementation(answer);
  await open(<LocationsSearchableMapList />);
  await search('nowhere');
  await search('elsewhere');
  expect(showError.mock.calls).toEqual(Array(2).fill(['Address could not be found', 'Not Found']));
  await search(' ');
  expect(findPlace).toHaveBeenCalledTimes(2);
});

test('a pressed marker leads to its site in the list, a pressed card to wherever the screen says', async () => {
  const onLocationPress = jest.fn();
  await open(<LocationsSearchableMapList onLocationPress={onLocationPress} />);
  await press(/^Capitol East, /);
  expect(scrolledTo()).toBe(1);
  expect(onLocationPress).not.toHaveBeenCalled();

  await user.press(screen.getByText('Capitol East'));
  expect(onLocationPress).toHaveBeenCalledWith(expect.objectContaining({ name: 'Capitol East' }));
});

test('a card tells what there is to know before one drives there', async () => {
  const [site, , , withManyServices] = sandbox.data.sites;
  await open(
    <>
      <EkLocationsList take={1} />
      <ZudLocationInfo location={{ ...(withManyServices as Site), coming_soon__c: true, distanceToUser: 5 }} />
      <ZudLocationInfo location={site as Site} showGetDirections />
    </>,
  );
  // Customers can't be at a site that isn't open yet.
  expect(screen.getAllByText("You're here!")).toHaveLength(1);
  expect(screen.getByText('16 ft')).toBeVisible();
  expect(screen.getByText('+ 2 more')).toBeVisible();

  await user.press(screen.getByRole('link', { name: 'Get Directions' }));
  expect(openLink).toHaveBeenCalledWith(
    expect.stringMatching(/=2118%20E%20Washington%20Ave%2C%20Madison%2C%20WI%2053704$/),
  );
});
