import { inCustomerApp } from '@test/inCustomerApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent } from '@testing-library/react-native';
import { openLink } from '@/sdk/links';
import { openMapsApplication } from '@/sdk/maps-application';
import { LocationScreen } from './LocationScreen';
import { LocationsInitialScreen } from './LocationsInitialScreen';

jest.mock('@/sdk/links', () => ({ openLink: jest.fn(async () => {}) }));
jest.mock('@/sdk/maps-application', () => ({ openMapsApplication: jest.fn(async () => {}) }));

const user = userEvent.setup();

const openDetails = (locationId: string) =>
  render(<LocationScreen />, { wrapper: inCustomerApp('member', { params: { locationId } }) });

test('the details of a site lead there, call it, and tell what is known of it', async () => {
  const site = sandbox.data.sites.find(({ id }) => id === 6);
  if (site) site.directions__c = 'Turn in behind the bakery.';
  openDetails('6');

  await pressText('4719 Verona Rd');
  expect(openMapsApplication).toHaveBeenCalledWith('4719 Verona Rd, Madison, WI 53711');
  await user.press(screen.getByRole('button', { name: '6085550206' }));
  expect(openLink).toHaveBeenCalledWith('tel:6085550206');
  expect(screen.getByText('Open 24 hours')).toBeOnTheScreen();
  expect(screen.getByText('https://dunbrisk.test/verona-road')).toBeOnTheScreen();
  expect(screen.getByText('Turn in behind the bakery.')).toBeOnTheScreen();
});

test('whoever follows an old link to a site that is gone is told so', async () => {
  openDetails('99');
  expect(await screen.findByText('We could not find this location.')).toBeOnTheScreen();
});

test('who looks for the way picks a site, and the maps application leads there', async () => {
  const params = { openInMapsAppOnSelect: true };
  render(<LocationsInitialScreen />, { wrapper: inCustomerApp('member', { params }) });
  await pressText('2118 E Washington Ave');
  expect(openMapsApplication).toHaveBeenCalledWith('2118 E Washington Ave, Madison, WI 53704');
});
