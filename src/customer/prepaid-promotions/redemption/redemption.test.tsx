import { storedWash } from '@sandbox/washes/walletWashes';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EAccountType } from '@/common';
import { PrepaidPromotionsNavigator } from '@/customer/prepaid-promotions/PrepaidPromotionsNavigator';

// A server that is late is asked about at shorter intervals.
jest.mock('@/core/errors/wait', () => ({
  ...jest.requireActual('@/core/errors/wait'),
  wait: () => new Promise(resolve => setTimeout(resolve, 400)),
}));

const user = userEvent.setup();
const callsTo = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path));

const open = (as: string, screenName?: string, params?: object) =>
  render(<PrepaidPromotionsNavigator />, {
    wrapper: inCustomerApp(as, { params: screenName ? { screen: screenName, params } : undefined }),
  });

describe('a code', () => {
  const redeem = async (code: string) => {
    const field = await screen.findByLabelText('Prepaid Promotions Code');
    await act(async () => fireEvent.changeText(field, code));
    await press('Redeem');
    return field;
  };

  test.each([
    ['washes4u', 'Shine wash successfully redeemed', ''],
    [' month4u ', 'Shine successfully redeemed', ''],
    ['nonsense', 'We did not recognize the code that you entered. Please try another code.', ''],
  ])('%s: %s', async (code, message, left) => {
    open('new', 'LoadFromCode');
    const field = await redeem(code);
    expect(await screen.findByText(message)).toBeTruthy();
    expect(field.props.value).toBe(left);
    expect(callsTo('prepaid-redemption/redeem')).toMatchObject([{ body: { code: code.trim().toUpperCase() } }]);
  });

  test.each([
    ['WASHES4U', 'is lost', 'Shine wash successfully redeemed', 'loseNext'],
    ['MONTH4U', 'is late', 'Shine successfully redeemed', 'finishLate'],
  ] as const)('%s, whose answer %s, has brought what the customer has then', async (code, _, message, disturb) => {
    open('new', 'LoadFromCode');
    sandbox[disturb]('prepaid-redemption/redeem');
    await redeem(code);
    expect(await screen.findByText(message)).toBeTruthy();
  });

  test('is not refused to whom it has served, when nobody could be asked about it at once', async () => {
    open('new', 'LoadFromCode');
    await screen.findByLabelText('Prepaid Promotions Code');
    await waitFor(() => expect(callsTo('unredeemed-prepaid-promotion/get')).toHaveLength(1));
    sandbox.loseNext('prepaid-redemption/redeem');
    sandbox.failAlways('unredeemed-prepaid-promotion/get', 500);
    await redeem('WASHES4U');
    await screen.findByText(/check your connection/);
    sandbox.recover();
    await user.press(screen.getAllByRole('button', { name: /close/i }).at(-1) as never);
    await press('Redeem');
    expect(await screen.findByText('Shine wash successfully redeemed')).toBeTruthy();
  });

  test('is not refused to whom it has served before the app was closed', async () => {
    open('new', 'LoadFromCode');
    sandbox.loseNext('prepaid-redemption/redeem', 504);
    await screen.findByLabelText('Prepaid Promotions Code');
    await waitFor(() => expect(callsTo('unredeemed-prepaid-promotion/get')).toHaveLength(1));
    sandbox.failAlways('unredeemed-prepaid-promotion/get', 500);
    await redeem('WASHES4U');
    await screen.findByText(/check your connection/);
    sandbox.recover();

    // The second time the app is closed before the customer has read the answer.
    for (const _ of ['next start', 'the one after']) {
      screen.unmount();
      open('new', 'LoadFromCode');
      await redeem('WASHES4U');
      expect(await screen.findByText('Shine wash successfully redeemed')).toBeTruthy();
    }
    await user.press(screen.getAllByRole('button', { name: /close/i }).at(-1) as never);
    await redeem('WASHES4U');
    expect(await screen.findByText('This code has already been redeemed.')).toBeTruthy();
  });

  test('that was never good brings nothing, also when another one has brought a wash since', async () => {
    const closeMessage = async (message: string | RegExp) => {
      await screen.findByText(message);
      await user.press(screen.getAllByRole('button', { name: /close/i }).at(-1) as never);
      await waitFor(() => expect(screen.queryByText(message)).toBeNull());
    };
    open('new', 'LoadFromCode');
    sandbox.loseNext('prepaid-redemption/redeem');
    await redeem('WASHES4YOU');
    await closeMessage(/check your connection/);
    await redeem('WASHES4U');
    await closeMessage('Shine wash successfully redeemed');
    await redeem('WASHES4YOU');
    expect(await screen.findByText(/We did not recognize the code/)).toBeTruthy();
  });

  test('stays where it could not be sent, for another attempt', async () => {
    open('new', 'LoadFromCode');
    sandbox.failNext('prepaid-redemption/redeem', 500);
    const field = await redeem('WASHES4U');
    expect(await screen.findByText(/We did not recognize the code/)).toBeTruthy();
    expect(field.props.value).toBe('WASHES4U');
  });
});

describe('what is not used yet', () => {
  const openList = async (as: string) => {
    open(as);
    await user.press(await screen.findByRole('tab', { name: 'Unredeemed' }));
  };

  test('is marked when it expires within thirty days', async () => {
    sandbox.data.storedWashes = [storedWash(1, 'user-new', 2, 29), storedWash(2, 'user-new', 2, 31)];
    await openList('new');
    expect(await screen.findAllByText('EXPIRING SOON')).toHaveLength(1);
    expect(screen.getAllByText(/^Expires/)).toHaveLength(2);
  });

  test('is all that a fleet comes for that pays per wash, and is its account’s', async () => {
    const account = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-new');
    if (account) account.account_type__c = EAccountType.FleetPayPerWash;
    open('new');
    expect(await screen.findByText('No Promotions Available')).toBeVisible();
    expect(screen.queryByRole('tab', { name: 'Promotions' })).toBeNull();
    expect(callsTo('unredeemed-prepaid-promotion/get')).toMatchObject([
      { body: { accountId: account?.external_id__c } },
    ]);
  });

  test('a plan asks for its vehicle, unless it is no longer sold', async () => {
    const [plan] = sandbox.data.prepaidPlans;
    if (plan) sandbox.data.prepaidPlans.push({ ...plan, id: 2, plan: { ...plan.plan, intervalCount: 7 } });
    await openList('family');
    const [sold, other] = await screen.findAllByRole('button', { name: 'Activate' });
    await user.press(other as never);
    expect(await screen.findByText('This plan is not available. Please contact support.')).toBeTruthy();
    await user.press(sold as never);
    expect(getRoute()).toMatchObject([
      'GarageRoot',
      { screen: 'Initial', params: { prepaidPlanData: { prepaidPlanId: 1, priceId: 201, duration: 1 } } },
    ]);
  });
});

describe('a prepaid plan', () => {
  const PLAN = { prepaidPlanId: 1, priceId: 201, duration: 1 };

  test('begins on the chosen vehicle, is charged nothing, and leads to the wash', async () => {
    sandbox.data.prepaidPlans = sandbox.data.prepaidPlans.map(plan => ({ ...plan, userId: 'user-new' }));
    for (const { acceptances } of sandbox.data.acknowledgments) {
      acceptances.push({ userId: 'user-new', createddate: new Date().toISOString() });
    }
    open('new', 'RedeemPlan', PLAN);
    expect(await screen.findByText('1 Month')).toBeVisible();
    const activate = await screen.findByRole('button', { name: 'Activate Plan' });
    await waitFor(() => expect(activate).toBeEnabled());
    await user.press(activate);
    expect(await screen.findByText('Success!')).toBeTruthy();
    expect(callsTo('add-vehicle-subscriptions')).toHaveLength(1);
    expect(sandbox.charges).toEqual([]);
    expect(sandbox.data.prepaidPlans).toEqual([]);
    expect(getRoute()[0]).toBe('Root');
  });

  test('begins on a vehicle whose earlier plan has ended', async () => {
    const [vehicle] = sandbox.data.accounts.find(({ holderId }) => holderId === 'user-member')?.vehicles ?? [];
    Object.assign(vehicle?.subscription ?? {}, { status: 'canceled' });
    open('member', 'RedeemPlan', PLAN);
    expect(await screen.findByRole('button', { name: 'Activate Plan' })).toBeVisible();
    expect(screen.queryByText(/without an active plan/)).toBeNull();
  });

  test('does not begin on a vehicle that has one', async () => {
    open('member', 'RedeemPlan', PLAN);
    expect(await screen.findByText(/The plan can only be activated on a vehicle without an active plan/)).toBeVisible();
    expect(screen.getByRole('button', { name: 'Activate Plan' })).toBeDisabled();
  });
});
