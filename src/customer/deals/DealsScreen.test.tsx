import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { HILLDALE, placePhone } from '@test/phoneLocation';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { TEST_IDS } from '@/core';
import { DealsScreen } from './DealsScreen';

jest.mock('@/sdk/image-size', () => ({ getImageSize: async () => ({ width: 600, height: 360 }) }));

async function open() {
  render(<DealsScreen />, { wrapper: inCustomerApp() });
  await screen.findByText('Salt off, half off');
}
const press = (name: string) => fireEvent.press(screen.getByText(name));
const listNames = () => sandbox.data.deals.map(({ name }) => name).filter(name => screen.queryByText(name));

test('deals are narrowed to the site of the customer and to the categories that they choose', async () => {
  placePhone(HILLDALE);
  await open();
  expect(await screen.findByText('Hot dogs at Hilldale')).toBeTruthy();
  expect(listNames()).not.toContain('Coffee while you wait');

  press('Dining');
  expect(listNames()).toEqual(['Hot dogs at Hilldale']);
  press('Events');
  expect(listNames()).toEqual(['Classics at the lake', 'Hot dogs at Hilldale']);

  press('All Deals');
  expect(listNames()).toContain('Coffee while you wait');
  press('Coffee while you wait');
  expect(getRoute()).toEqual([
    'DealsRoot',
    { screen: 'Details', params: { dealId: 'deal-3', dealName: 'Coffee while you wait' } },
  ]);
});

test('where nothing is for their site, customers see all there is', async () => {
  for (const deal of sandbox.data.deals) deal.locationDeals = [{ dunbrisk_location__r__external_id__c: 'site-5' }];
  await open();
  expect(listNames().length).toBeGreaterThan(5);
  expect(screen.getByTestId(TEST_IDS.DealsList_View_Ancestor2)).toBeVisible();
  expect(screen.queryByText('Selected For You')).toBeNull();
});

test('deals that could not be loaded are not taken for none', async () => {
  sandbox.failAlways('deals/get-deals-on-user', 500);
  render(<DealsScreen />, { wrapper: inCustomerApp() });
  expect(await screen.findByText('Something went wrong')).toBeTruthy();

  sandbox.recover();
  sandbox.data.deals.length = 0;
  press('Try again');
  expect(await screen.findByText('There are currently no deals available. Check back soon!')).toBeTruthy();
});
