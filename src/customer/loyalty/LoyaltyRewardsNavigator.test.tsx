import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EErrorId, ELoyaltyTransactionCategory } from '@/common';
import { LoyaltyRewardsNavigator } from './LoyaltyRewardsNavigator';

const user = userEvent.setup();
const callsTo = (operation: string) => sandbox.requests.filter(({ path }) => path.endsWith(operation));
const REDEEM = 'loyalty/redeem-loyalty-points';
const SUMMARY = 'loyalty/user-loyalty-info';

const countRedemptions = () =>
  sandbox.data.loyalty.transactions.filter(
    ({ category, adjustment_amount }) =>
      category === ELoyaltyTransactionCategory.Redeemed && adjustment_amount === -250,
  ).length;

describe('the rewards', () => {
  const start = (as = 'family') => render(<LoyaltyRewardsNavigator />, { wrapper: inCustomerApp(as) });

  test('can be had by whoever has the points', async () => {
    start();
    await press('Redeem A Wash on Us');
    expect(screen.queryByRole('button', { name: 'Redeem Our Best Wash' })).toBeNull();
    expect(getRoute()).toEqual(['LoyaltyRewardsRoot', { screen: 'Redeem', params: { id: 2, title: 'Free Wash' } }]);
  });

  test('and whoever has none is told how to come by them', async () => {
    start('member');
    await screen.findByText('Make purchases in the app and start earning points!!');
    await user.press(screen.getByRole('tab', { name: 'Expiring' }));
    await screen.findByText('No drops to show');
    await user.press(screen.getByRole('tab', { name: 'History' }));
    await screen.findByText('No history to show');
  });

  test('are offered again when they could not be loaded', async () => {
    sandbox.failAlways(SUMMARY, 500);
    start();
    await screen.findByText('Something went wrong');
    sandbox.recover();
    await press('Try again');
    await screen.findByText('450');
  });

  test('are not for tenants without such a programme', async () => {
    sandbox.data.tables.loyaltyConfiguration = [];
    start();
    await screen.findByText('Loyalty is not active. Hide menu options?');
  });
});

describe('a reward', () => {
  const open = (id: number) => {
    const params = { screen: 'Redeem', params: { id, title: 'Free Wash' } };
    render(<LoyaltyRewardsNavigator />, { wrapper: inCustomerApp('family', { params }) });
  };
  const start = async () => {
    open(2);
    await screen.findByText('It waits in your wash wallet until you are at one of our sites.');
  };

  test.each<[string, () => void]>([
    ['is lost, and the server still at work', () => sandbox.finishLate(REDEEM)],
    ['comes late, and the button is pressed again', () => setTimeout(sandbox.holdNext(REDEEM), 200)],
  ])('is redeemed once when the answer %s', async (_, disturb) => {
    await start();
    disturb();
    const button = screen.getByRole('button', { name: 'Redeem 250 drops' });
    fireEvent.press(button);
    fireEvent.press(button);
    await screen.findByText('Reward redeemed!');
    expect(countRedemptions()).toBe(1);
    // Nothing leads back to the button.
    expect(screen.queryByRole('button', { name: /Redeem/ })).toBeNull();
    await waitFor(() => expect(callsTo('get-balance-by-wash-type').length).toBeGreaterThan(1));
  });

  test('that is gone says so to whoever comes by a link', async () => {
    open(99);
    await screen.findByText('This reward is no longer available.');
    expect(screen.queryByRole('button', { name: /Redeem/ })).toBeNull();
  });

  test('whose end is unknown is looked for in the history before more points are spent', async () => {
    await start();
    sandbox.loseNext(REDEEM, 504);
    const release = sandbox.holdNext(REDEEM);
    await press('Redeem 250 drops');
    await waitFor(() => expect(callsTo(REDEEM)).toHaveLength(1));
    sandbox.failAlways(SUMMARY, 503);
    release();
    await press('Try again');
    await waitFor(() => expect(screen.getByRole('button', { name: 'Try again' })).not.toBeBusy());
    expect(callsTo(REDEEM)).toHaveLength(1);

    sandbox.recover();
    await press('Try again');
    await screen.findByText('Reward redeemed!');
    expect(countRedemptions()).toBe(1);
  });

  test('that is refused can be tried again, or given up', async () => {
    await start();
    sandbox.failNext(REDEEM, 400, { id: EErrorId.LoyaltyBadRequest });
    await press('Redeem 250 drops');
    await press('Cancel');
    await waitFor(() => expect(screen.queryByText('Your reward could not be redeemed')).not.toBeOnTheScreen());
    await press('Redeem 250 drops');
    await screen.findByText('Reward redeemed!');
    expect(countRedemptions()).toBe(1);
  });
});
