import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { EAccountApproach, EConfigurableText, EExternalUrlType, ELegacyMemberMigrationId } from '@/common';
import { MoreMenuItemsScreen } from '@/customer/navigation/menu/MoreMenuItemsScreen';
import { openWebBrowser } from '@/sdk/web-browser';
import { EkAboutZudScreen } from './EkAboutZudScreen';
import { InformationScreen } from './InformationScreen';
import { RemoteActivationScreen } from './RemoteActivationScreen';

jest.mock('@/sdk/web-browser', () => ({ openWebBrowser: jest.fn(async () => {}) }));

const user = userEvent.setup();
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

const findOption = (name: string) => {
  const option = sandbox.data.branding.menuOptions.find(option => option.name === name);
  if (!option) throw new Error(`The sample menu has no "${name}".`);
  return option;
};

test('an outside address is filled in, and leaves the app only where the tenant wants it', async () => {
  const careers = findOption('Careers');
  sandbox.data.branding.menuOptions.push(
    { ...careers, id: 90, name: 'Jobs', display_name__c: 'Jobs', external_url_type__c: EExternalUrlType.Embedded },
    { ...careers, id: 91, name: 'about', display_name__c: 'Nothing', external_url__c: null },
  );
  render(<MoreMenuItemsScreen />, { wrapper: inCustomerApp() });

  await pressText('Work with Us');
  expect(openURL).toHaveBeenLastCalledWith('https://dunbrisk.test/careers?user=user-member');
  await user.press(screen.getByText('Jobs'));
  expect(getRoute()).toEqual(['WebPage', { title: 'Jobs', url: 'https://dunbrisk.test/careers?user=user-member' }]);
  expect(screen.queryByText('Nothing')).toBeNull();
});

test.each([
  [
    'into a garage that is only shared with them',
    () => {
      for (const account of sandbox.data.accounts)
        if (account.holderId === 'user-family') account.holderId = 'user-milo';
    },
  ],
  [
    'into an account that can join none',
    () => {
      for (const account of sandbox.data.accounts)
        account.account_approach__c = EAccountApproach.ChargePerVehicleSingle;
    },
  ],
  [
    'along that they have no way to look for',
    () => {
      sandbox.data.branding.generalInformation.pos_migration_search_options = 'User Info';
    },
  ],
])('nobody brings a plan %s', async (_, prepare) => {
  sandbox.data.branding.generalInformation.legacy_member_migration_strategy_id =
    ELegacyMemberMigrationId.SearchAndMigrate;
  prepare();
  render(<MoreMenuItemsScreen />, { wrapper: inCustomerApp('family') });
  await screen.findByText('Linked Accounts');
  expect(screen.queryByText('Bring an Earlier Plan')).toBeNull();
});

test('staff are asked whether they mean their own plan before they bring one along', async () => {
  sandbox.data.branding.generalInformation.legacy_member_migration_strategy_id =
    ELegacyMemberMigrationId.SearchAndMigrate;
  render(<MoreMenuItemsScreen />, { wrapper: inCustomerApp('attendant') });
  await pressText('Bring an Earlier Plan');
  expect(getRoute()).toEqual(['Here']);
  await user.press(screen.getByText('Continue as yourself'));
  expect(getRoute()).toEqual(['MigrateExistingPlanRoot', { screen: 'MigrationStart' }]);
});

test.each([
  ['the map of the sites', 'Locations', { screen: 'Locations', initial: false }],
  ['the menu where the tenant has no such entry', 'Elsewhere', { screen: 'Menu', initial: true }],
])('the page about the tenant leads to %s', async (_, name, params) => {
  findOption('Locations').name = name;
  render(<EkAboutZudScreen />, { wrapper: inCustomerApp() });
  await press('Find a location');
  expect(getRoute()).toEqual(['Root', { screen: 'Menu', params }]);
});

test('terms and answers stand in the order of the tenant, and come at the second try', async () => {
  sandbox.data.tables.termsAndHelpLink?.reverse();
  sandbox.failNext('get-terms-and-help-links', 500);
  render(<InformationScreen />, { wrapper: inCustomerApp() });
  await press('Try again');

  await screen.findByText('What can we help you with?');
  const names = screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
  expect(names.slice(0, 4)).toEqual([
    'Privacy Statement',
    'Terms of Service',
    'Questions & Answers',
    'SMS Terms of Service',
  ]);
  await user.press(screen.getByText('Questions & Answers'));
  expect(openWebBrowser).toHaveBeenCalledWith('https://dunbrisk.test/faq');
});

test('a bay gets a quarter for each press, and no second one while it runs', async () => {
  for (const bay of sandbox.data.bays) bay.siteId = 'site-2';
  const [, bay] = sandbox.data.bays;
  if (bay) bay.pulse_duration = 20;
  render(<RemoteActivationScreen />, { wrapper: inCustomerApp() });

  const button = await screen.findByRole('button', { name: 'Bay 2' });
  await user.press(button);
  await user.press(button);
  await waitFor(() => expect(button).toBeEnabled());
  expect(bay?.pulsedDollars).toBe(0.25);

  sandbox.failNext('pulse-device', 500);
  await user.press(button);
  expect(await screen.findByText('We could not start this bay. Please try again.')).toBeTruthy();
  expect(button).toBeEnabled();

  sandbox.loseNext('pulse-device', 504);
  await user.press(button);
  expect(await screen.findByText(/this bay may start all the same/)).toBeTruthy();
});

test('the words of the tenant stand on its page', async () => {
  const title = sandbox.data.branding.configurableTexts.find(({ name }) => name === EConfigurableText.AboutScreenTitle);
  if (title) title.value__c = '[BusinessName] is [BusinessName]';
  render(<EkAboutZudScreen />, { wrapper: inCustomerApp() });
  expect(await screen.findByText('Dunbrisk is [BusinessName]')).toBeTruthy();
  await user.press(screen.getByText(/View our website/));
  expect(openURL).toHaveBeenLastCalledWith('https://dunbrisk.test');
});
