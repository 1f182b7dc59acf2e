import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { placePhone } from '@test/phoneLocation';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { MigrationNavigator } from '@/customer/legacy-migration/MigrationNavigator';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';

const user = userEvent.setup();

/** As the garage opens it, with the plate of a car. */
function open(licensePlateNumber?: string, circumstances = {}, as = 'member') {
  const params = { licensePlateNumber, licensePlateState: 'WI' };
  render(<MigrationNavigator />, {
    wrapper: inCustomerApp(as, {
      params: { screen: EMigrationScreens.MembershipLookup, params },
      ...circumstances,
    }),
  });
}

async function search() {
  const button = await screen.findByRole('button', { name: 'Search' });
  await waitFor(() => expect(button).toBeEnabled());
  await user.press(button);
}

test('a plan is found by the plate of the car that the customer comes from', async () => {
  open('OLD101');
  await search();
  await waitFor(() => expect(getRoute()).toEqual(['MembershipFound', { posPlanId: 'P11' }]));
});

test('a plan is found by its tag, typed in small letters', async () => {
  open();
  await press('RFID Number');
  expect(screen.getByRole('button', { name: 'Search' })).toBeDisabled();
  await user.type(screen.getByDisplayValue(''), 'e280117012');
  await search();
  await waitFor(() => expect(getRoute()).toEqual(['MembershipFound', { posPlanId: 'P12' }]));
});

test.each([
  ['was cancelled', 'OLD104', 'This plan was cancelled. Please choose a new one.'],
  ['has a price that the platform does not know', 'OLD201', /We could not find out what this plan costs/],
  ['stays where it is, for a reason that is told', 'OLD202', /belongs to a company/],
])('a plan that %s ends at the input, and another one can be looked for', async (_, plate, message) => {
  open(plate);
  await search();
  expect(await screen.findByText(message)).toBeVisible();
  expect(getRoute()[0]).toBe('MembershipLookup');
  expect(screen.getByRole('button', { name: 'Search' })).toBeEnabled();
});

test('whoever has nothing to search by reads who can help, and finds no button that fails', async () => {
  sandbox.data.branding.generalInformation.pos_migration_search_options = 'User Info';
  open('OLD101');
  await screen.findByText('Please contact us about your plan.');
  expect(screen.queryByRole('button', { name: 'Search' })).toBeNull();
});

test('hyphens alone are no plate to look for', async () => {
  open('OLD101');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Search' })).toBeEnabled());
  await act(async () => fireEvent.changeText(screen.getByDisplayValue('OLD101'), '- -'));
  expect(screen.getByRole('button', { name: 'Search' })).toBeDisabled();
});

test('a search that fails can be made again at once', async () => {
  sandbox.failNext('find-plan-by-license-plate', 500);
  open('OLD101');
  await search();
  await screen.findByText('Cannot find plan, please try again');
  await search();
  await waitFor(() => expect(getRoute()[0]).toBe('MembershipFound'));
});

test('whoever has no such plan goes on to the sites, with the plate that was looked for', async () => {
  open('NO-NE 1');
  await search();
  const searched = { licensePlateNumberValue: 'NONE1', licensePlateStateValue: 'WI' };
  await waitFor(() => expect(getRoute()).toEqual(['MigrationLiveLookupLocationSearch', searched]));
});

test('staff who act for a customer look on at the site where they are', async () => {
  open('NONE1', { actingFor: 'user-member' }, 'attendant');
  await search();
  const searched = { licensePlateNumberValue: 'NONE1', licensePlateStateValue: 'WI' };
  const locationId = expect.any(String);
  await waitFor(() => expect(getRoute()).toEqual(['MigrationLiveLookupUser', { ...searched, locationId }]));
});

test('staff who are at no site can not look on for a customer', async () => {
  placePhone();
  open('NONE1', { actingFor: 'user-member' }, 'attendant');
  await search();
  await screen.findByText('You must be on site to migrate a membership.');
  expect(getRoute()[0]).toBe('MembershipLookup');
});

test('what was typed goes with its way to search, what the customer came with stays', async () => {
  open('OLD101');
  await press('RFID Number');
  await user.type(screen.getByDisplayValue(''), 'e28');
  await user.press(screen.getByRole('button', { name: 'License Plate' }));
  await screen.findByDisplayValue('OLD101');
  await user.press(screen.getByRole('button', { name: 'RFID Number' }));
  expect(screen.queryByDisplayValue('E28')).toBeNull();
});

test('whoever is not found at all can only search again', async () => {
  const params = { screen: EMigrationScreens.MigrationLiveLookupUser, params: { rfidValue: 'E0000' } };
  render(<MigrationNavigator />, { wrapper: inCustomerApp('member', { params }) });
  await screen.findByRole('button', { name: 'Not right? Try a different search' });
  expect(screen.queryByRole('button', { name: 'Need Assistance?' })).toBeNull();
});
