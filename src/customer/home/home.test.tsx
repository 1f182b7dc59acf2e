import { createVehicle, type SandboxAccount } from '@sandbox/data/accounts';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { MONONA, placePhone } from '@test/phoneLocation';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, waitFor, within } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EAccountApproach, EAccountType, EConfigurableText } from '@/common';
import { navigationRef } from '@/core';
import { MemberContextProvider, useMemberContext } from '@/customer/plans/MemberContext';
import { UserContextProvider, useUserContext } from '@/customer/user/UserContext';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';
import { HomeScreen } from './HomeScreen';

/** A day's drive from any site. */
const NOWHERE = { latitude: 43.3, longitude: -89 };

const open = (as = 'member', circumstances?: Parameters<typeof inCustomerApp>[1]) =>
  render(<HomeScreen />, { wrapper: inCustomerApp(as, circumstances) });

const findAccount = (key: string) => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === `user-${key}`);
  if (!account) throw new Error(`"${key}" has no account.`);
  return account;
};

const setText = (name: EConfigurableText, value__c: string) => {
  const texts = sandbox.data.branding.configurableTexts;
  const { id = 1 } = texts.at(-1) ?? {};
  texts.splice(0, texts.length, ...texts.filter(text => text.name !== name), { id: id + 1, name, value__c });
};

const wash = (params: object) => ['Root', { screen: 'Wash', params: { screen: 'Initial', initial: true, params } }];
const anyWash = wash({ autoSelectWashService: false });

const { ChargePerUser, ChargePerVehicleMulti, ChargePerVehicleSingle } = EAccountApproach;
const { Standard, Fleet, FleetPayPerWash, Employee } = EAccountType;

test.each<[string, string, EAccountApproach, EAccountType, string[]]>([
  ['a guest', 'new', ChargePerUser, Standard, ['Become a Member', 'Get a Wash', 'Free Vacuum']],
  ["a fleet's driver", 'new', ChargePerUser, Fleet, ['Get a Wash', 'Free Vacuum']],
  ['an employee', 'new', ChargePerUser, Employee, ['Get A Wash']],
  ['a vehicle without a plan', 'new', ChargePerVehicleMulti, Standard, ['Become a Member', 'Get A Wash']],
  ['a vehicle with a plan', 'member', ChargePerVehicleSingle, Standard, ['Add Another Plan', 'Get A Wash']],
  ["a fleet's vehicle", 'member', ChargePerVehicleMulti, Fleet, ['Get A Wash']],
  ['a fleet that pays each wash', 'new', ChargePerVehicleMulti, FleetPayPerWash, ['Get A Wash']],
])('%s has the right buttons', async (_, key, account_approach__c, account_type__c, names) => {
  Object.assign(findAccount(key), { account_approach__c, account_type__c } satisfies Partial<SandboxAccount>);
  open(key);
  for (const name of names) await screen.findByRole('button', { name });
  const rows = screen.getAllByLabelText(/^(Add a plan|Get a wash)$/);
  expect(rows.flatMap(row => within(row).getAllByRole('button'))).toHaveLength(names.length);
});

test.each([
  ['at the site starts it', MONONA, wash({ washTypeId: 'wash-5' })],
  ['that was seen at the last site starts any wash', NOWHERE, anyWash],
])('a press on the vacuum %s', async (_, place, route) => {
  findAccount('new').account_approach__c = ChargePerUser;
  open('new');
  await screen.findByRole('button', { name: 'Free Vacuum' });
  placePhone(place);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Free Vacuum' })).toBeEnabled());
  await press('Free Vacuum');
  expect(getRoute()).toEqual(route);
});

const details = { screen: 'LocationDetails', params: { locationName: 'Capitol East', locationId: '1' } };

test.each([
  ['where the customer is starts a wash', 'Monona Shore', anyWash],
  ['elsewhere tells of it', 'Capitol East', ['LocationsRoot', details]],
])('a press on the site %s', async (_, name, route) => {
  open();
  await pressText(name);
  expect(getRoute()).toEqual(route);
});

test('each deal of the carousel is there once for who listens, and opens over the tab with the deals', async () => {
  open();
  await press('Salt off, half off');
  const deal = { dealName: 'Salt off, half off', dealId: 'deal-2' };
  expect(getRoute()).toEqual(['DealsRoot', { screen: 'Details', params: deal }]);
  expect(navigationRef.getRootState()?.routes.at(-2)).toMatchObject({ name: 'Root', params: { screen: 'Deals' } });
});

test('customers show who they are, where the tenant wants it', async () => {
  sandbox.data.branding.generalInformation.show_floating_qr_code_button_in_mobile_app = true;
  open();
  await press('Your QR Code');
  expect(await screen.findByRole('image', { name: /code/i })).toBeOnTheScreen();
});

test('points and the way to their rewards are there while the tenant has a programme', async () => {
  setText(EConfigurableText.LoyaltyHomeScreenPointsExpiring, '[NumberOfPointsExpiringNextMonth] [PointsName] expire');
  open();
  const card = within(await screen.findByLabelText('Loyalty points home screen widget'));
  expect(card.getByText(/^\d+ drops? expire$/)).toBeOnTheScreen();
  await press('View Rewards');
  expect(getRoute()).toEqual(['Root', { screen: 'Menu', params: { screen: 'LoyaltyRewards', initial: false } }]);
});

test.each(['new', 'member'])('without a tab for washes no button or site leads there: %s', async as => {
  const { branding } = sandbox.data;
  branding.menuOptions = branding.menuOptions.filter(({ name }) => name !== 'Wash');
  open(as);
  await pressText('Monona Shore');
  expect(getRoute()).toMatchObject(['LocationsRoot', { screen: 'LocationDetails' }]);
  expect(screen.queryByRole('button', { name: /wash$/i })).toBeNull();
});

test('the way to a wash is there though the sites are not', async () => {
  sandbox.data.sites.splice(0);
  open();
  expect(await screen.findByText('No locations available')).toBeOnTheScreen();
  await press('Get A Wash');
  expect(getRoute()).toEqual(anyWash);
});

test.each([
  ['[BusinessName] by [BusinessName]', 'Dunbrisk by [BusinessName]'],
  ['', undefined],
])('the greeting "%s" reads %s', async (template, greeting) => {
  setText(EConfigurableText.WelcomeScreen, template);
  open();
  await screen.findByText('Washes near you');
  if (greeting) expect(screen.getByText(greeting)).toBeOnTheScreen();
  else expect(screen.queryByLabelText('Welcome title text')).toBeNull();
});

describe('more people than plans', () => {
  beforeEach(() => {
    sandbox.data.branding.generalInformation.use_dynamic_shared_account_limit = true;
    const { vehicles } = findAccount('family');
    vehicles.splice(0, vehicles.length, createVehicle(301, 'FAM301', 1005, 10054));
    setText(EConfigurableText.LinkedRemoveUserConfirmation, 'They can no longer wash.');
  });

  test('have to become fewer before the holder goes on', async () => {
    open('family');
    sandbox.failNext('accounts/remove-users', 500);
    await press('Remove Milo Milligan');
    await press('Confirm');
    expect(await screen.findByText(/There was an error removing this user/)).toBeOnTheScreen();
    await press('Back');

    await press('Remove Milo Milligan');
    await press('Confirm');
    expect(await screen.findByText('User removed!')).toBeOnTheScreen();
    await press('Success');
    await waitFor(() => expect(screen.queryByText('Too many users on account')).not.toBeOnTheScreen());
    expect(findAccount('family').members).toHaveLength(1);
  });

  test('lock nobody out who can not remove them', async () => {
    sandbox.data.branding.generalInformation.allow_in_app_remove_user_from_account__c = false;
    open('family');
    await screen.findByText('Washes near you');
    expect(screen.queryByText('Too many users on account')).toBeNull();
  });
});

function InTrial({ children }: PropsWithChildren) {
  return (
    <UserContextProvider value={{ ...useUserContext(), firstLogin: true }}>
      <MemberContextProvider value={{ ...useMemberContext(), billingStatus: EBillingStatus.Trial }}>
        {children}
      </MemberContextProvider>
    </UserContextProvider>
  );
}

test('a new customer is told of the free wash, once', async () => {
  render(
    <InTrial>
      <HomeScreen />
    </InTrial>,
    { wrapper: inCustomerApp('new') },
  );
  expect(await screen.findByText(/^Thank you for creating a Dunbrisk account!/)).toBeOnTheScreen();
  await press('Collect your free wash!');
  expect(getRoute()).toEqual(['Root', { screen: 'Wash', params: { screen: 'Initial', initial: true } }]);
  await waitFor(() => expect(screen.queryByText('FREE WASH!')).not.toBeOnTheScreen());
});
