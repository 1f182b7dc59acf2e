import { SAMPLE_PAGE } from '@sandbox/data/samplePage';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { placePhone } from '@test/phoneLocation';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { EAccountApproach } from '@/common';
import { TEST_IDS } from '@/core';
import { openWebBrowser } from '@/sdk/web-browser';
import { WidgetPage } from './WidgetPage';
import type { WidgetPageConfig } from './WidgetPageConfig';

jest.mock('@/sdk/web-browser', () => ({ openWebBrowser: jest.fn(async () => {}) }));

const open = (page: unknown = SAMPLE_PAGE, as = 'member') =>
  render(<WidgetPage widgetPageConfig={page as WidgetPageConfig} />, { wrapper: inCustomerApp(as) });

const wash = (params: object) => ['Root', { screen: 'Wash', params: { screen: 'Initial', initial: true, params } }];

const textWith = (text: object) => ({ type: 'CONTENT', id: 'TEXT', configuration: { text } });
const buttonWith = (action: object) => ({
  type: 'CONTENT',
  id: 'BUTTONS',
  configuration: { buttons: [{ type: 'TEXT', text: 'Go', action }] },
});

test('members and guests see their own parts', async () => {
  open();
  expect(await screen.findByText('Good to see you, member!')).toBeOnTheScreen();
  expect(screen.queryByText('Become a member')).toBeNull();
  expect(screen.getAllByRole('button', { name: 'Salt off, half off' })).toHaveLength(1);
  screen.unmount();

  open(SAMPLE_PAGE, 'new');
  expect(await screen.findByText('Summer is better as a member')).toBeOnTheScreen();
  await press('Become a member');
  expect(getRoute()).toEqual(['Root', { screen: 'GarageTab', params: { screen: 'Initial' } }]);
});

test('the vacuum of the site starts at once', async () => {
  open();
  await screen.findByRole('button', { name: 'Vacuum' });
  // As soon as the site's answer is there.
  await waitFor(async () => {
    await press('Vacuum');
    expect(getRoute()).toEqual(wash({ autoSelectWashService: false, washTypeId: 'wash-5' }));
  });
});

test.each<[string, object, unknown[]]>([
  [
    'a wash where no vacuum is near',
    { type: 'SPECIAL_ACTION', action: 'START_A_VACUUM' },
    wash({ autoSelectWashService: false }),
  ],
  [
    'a page within the app',
    { type: 'EXTERNAL_LINK', urlType: 'EMBEDDED', url: 'https://dunbrisk.test/a' },
    ['WebPage', { title: '', url: 'https://dunbrisk.test/a' }],
  ],
  [
    'an entry of the menu',
    { type: 'IN_APP_LINK', page: 'MessagesMore' },
    ['Root', { screen: 'Menu', params: { screen: 'MessagesMore', initial: false } }],
  ],
  ['nothing that is there', { type: 'IN_APP_LINK', page: 'messagesmore' }, ['Here']],
  ['nothing that the app knows', { type: 'SPECIAL_ACTION', action: 'constructor' }, ['Here']],
])('a press leads to %s', async (_, action, route) => {
  placePhone({ latitude: 43.3, longitude: -89 });
  open({ widgets: [buttonWith(action)] });
  await press('Go');
  expect(getRoute()).toEqual(route);
});

test('plans of an account as a whole are taken at the sign-up; other links leave the app', async () => {
  const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new');
  if (account) account.account_approach__c = EAccountApproach.ChargePerUser;
  const link = { value: 'Blog', action: { type: 'EXTERNAL_LINK', url: 'https://dunbrisk.test/blog' } };
  open({ widgets: [textWith(link), buttonWith({ type: 'SPECIAL_ACTION', action: 'BECOME_A_MEMBER' })] }, 'new');
  await press('Blog');
  expect(openWebBrowser).toHaveBeenCalledWith('https://dunbrisk.test/blog');
  await press('Go');
  expect(getRoute()).toEqual(['PlanRoot', { screen: 'Plan Sign Up' }]);
});

test('what a tenant wrote wrongly is left out, and all else is drawn', async () => {
  open({
    background: 5,
    floatingButton: { type: 'ROUND' },
    widgets: [
      null,
      { type: 'CLOCK', header: { type: 'SINGLE_TEXT', text: { value: 'Above a clock' } } },
      { type: 'CONTAINER', id: 'BOX', widgets: [textWith({ value: 'In a box' })] },
      { type: 'CONTAINER', id: 'STATIC', widgets: 'none' },
      { type: 'CONTENT', id: 'BUTTONS', configuration: { buttons: [null, { type: 'ROUND', text: 'Round' }] } },
      { type: 'CONTENT', id: 'DEALS', configuration: { mode: 'DIAGONAL' } },
      { type: 'CONTENT', id: 'IMAGE', configuration: { image: { type: 'BRAND', key: 'Nobody' } } },
      { type: 'CONTENT', id: 'TEXT' },
      textWith({ value: { en: 'Hello' } }),
      textWith({ value: 'The end', size: 'HUGE', color: 'secondary' }),
    ],
  });
  expect(await screen.findByText('The end')).toBeOnTheScreen();
  expect(screen.getByText('Above a clock')).toBeOnTheScreen();
  expect(screen.queryByText(/box|Round/)).toBeNull();
});

test.each(['CAROUSEL', 'VERTICAL', 'HORIZONTAL'])(
  "a page's deals that failed to load can be tried again: %s",
  async mode => {
    sandbox.failNext('deals/get-deals-on-user', 500);
    open({ widgets: [{ type: 'CONTENT', id: 'DEALS', configuration: { mode } }] });
    await press('Try again');
    expect(await screen.findByRole('button', { name: 'Salt off, half off' })).toBeOnTheScreen();
  },
);

test('a pull on a page goes on until its deals are there', async () => {
  open();
  await screen.findByRole('button', { name: 'Salt off, half off' });
  const getPull = () => screen.getByTestId(TEST_IDS.WidgetPage_ScrollView_ImgContainer).props.refreshControl.props;
  const release = sandbox.holdNext('deals/get-deals-on-user');
  await act(async () => getPull().onRefresh());
  expect(getPull().refreshing).toBe(true);
  release();
  await waitFor(() => expect(getPull().refreshing).toBe(false));
});
