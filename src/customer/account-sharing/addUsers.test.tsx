import { subscribe } from '@sandbox/data/accounts';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { EAccountApproach, EErrorId, EIntervalType } from '@/common';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { AccountSharingAddUsersCustomerApp } from './AccountSharingAddUsersCustomerApp';
import { AccountSharingCheckoutCustomerApp } from './AccountSharingCheckoutCustomerApp';

const user = userEvent.setup();
const callsTo = (operation: string) => sandbox.requests.filter(({ path }) => path.endsWith(operation));

function findAccount() {
  const account = sandbox.data.accounts.find(({ name }) => name === 'Milligan Family');
  if (!account) throw new Error('The family has no account.');
  return account;
}
const getMembers = () => findAccount().members.map(({ userId }) => userId);

describe('where users cost something', () => {
  const NED = { name: 'Ned', email: 'ned@dunbrisk.test' };

  /** The family pays by the user: $34.99 for the first and $27.99 for each further one. Two share it already. */
  function checkOut(interval = EIntervalType.MONTH) {
    const price = sandbox.data.products[2]?.prices.find(({ interval_type }) => interval_type === interval);
    if (!price) throw new Error('No sample price.');
    const account = findAccount();
    // What was tried on an account is remembered beyond a test.
    account.external_id__c = `account-${Math.random()}`;
    account.account_approach__c = EAccountApproach.ChargePerUser;
    const subscription = subscribe(account, price);
    sandbox.data.walletCents = {};
    const wrapper = inCustomerApp('family', { params: { linkedAccountsToAdd: [NED] } });
    const start = () => render(<AccountSharingCheckoutCustomerApp />, { wrapper });
    return { subscription, start };
  }

  const complete = async () => {
    await screen.findByText('Amount Due');
    await press('Complete');
  };

  test('one reads what they add to each payment and what is due now', async () => {
    const { start, subscription } = checkOut();
    start();
    await screen.findByText('Amount Due');
    const amounts = ['1 Linked Account ', '$27.99', '$90.97', '$14.00', '$0.77', '$14.77'];
    for (const amount of amounts) expect(screen.getByText(amount)).toBeTruthy();
    const nextBill = new Date(subscription.current_period_end * 1000).toLocaleDateString();
    expect(screen.getByText(`Due on ${nextBill}`)).toBeTruthy();
  });

  test.each([
    [EIntervalType.MONTH, 'New Monthly payment', 9097],
    [EIntervalType.YEAR, 'New payment', 100071],
  ])('who pays every %s reads "%s", and agrees to no less with another card', async (interval, name, amountDue) => {
    const { start } = checkOut(interval);
    start();
    await screen.findByText(name);
    await press(/Change/);
    const paymentDetails = expect.objectContaining({ intervalType: interval, amountDue });
    expect(getRoute()).toEqual([ERootScreens.UpdateCreditCard, { paymentDetails }]);
  });

  test.each<[string, () => void]>([
    ['is lost', () => sandbox.loseNext('accounts/add-users')],
    ['comes late, and the button is pressed again', () => setTimeout(sandbox.holdNext('accounts/add-users'), 200)],
  ])('they are paid for once when the answer %s', async (_, disturb) => {
    const { start } = checkOut();
    start();
    disturb();
    await complete();
    fireEvent.press(screen.getByRole('button', { name: 'Complete' }));
    await screen.findByText('Success!');
    expect(sandbox.data.charges).toHaveLength(1);
    expect(getMembers()).toEqual(['user-family', 'user-milo', 'user-ned@dunbrisk.test']);
  });

  test('whoever could not learn whether they have paid can press again, and pays once', async () => {
    const { start } = checkOut();
    start();
    await screen.findByText('Amount Due');
    sandbox.loseNext('accounts/add-users', 504);
    sandbox.failAlways('user/me-compressed', 503);
    await complete();
    await screen.findByText(/You will not be charged twice/);
    expect(sandbox.data.charges).toHaveLength(1);
    sandbox.recover();
    await press('Close');
    await press('Complete');
    await screen.findByText('Success!');
    expect(callsTo('accounts/add-users')).toHaveLength(1);
    expect(sandbox.data.charges).toHaveLength(1);
  });

  test('a card that is declined adds nobody, and another one can be tried', async () => {
    const { start, subscription } = checkOut();
    const card = sandbox.data.cards.find(({ userId }) => userId === 'user-family');
    Object.assign(card?.card ?? {}, { last4: '0002' });
    start();
    await complete();
    await screen.findByText(/Verify your payment method and try again/);
    expect(getMembers()).toHaveLength(2);
    await press('Close');

    subscription.default_payment_method = 'pm_visa_1881_user-family';
    await complete();
    await screen.findByText('Success!');
  });

  test('a plan in arrears is paid first', async () => {
    const { start, subscription } = checkOut();
    subscription.status = 'past_due';
    start();
    await complete();
    await screen.findByText(/Your account is past due/);
    expect(callsTo('accounts/add-users')).toHaveLength(0);
  });

  test('amounts that could not be loaded are asked for again', async () => {
    const { start } = checkOut();
    sandbox.failNext('invoice/preview-existing-subscription-invoice', 500);
    start();
    await press('Try again');
    await screen.findByText('Amount Due');
  });
});

describe('people are gathered first', () => {
  const start = () => render(<AccountSharingAddUsersCustomerApp />, { wrapper: inCustomerApp('family') });

  const enter = async (name: string, email: string) => {
    fireEvent.changeText(await screen.findByLabelText('Name'), name);
    fireEvent.changeText(screen.getByLabelText('Email Address'), email);
  };
  /** The form stands above the screen, whose own button has the same name. */
  const submit = async () => {
    const getButton = () => screen.getAllByRole('button', { name: 'Continue' }).at(-1);
    await waitFor(() => expect(getButton()).toBeEnabled());
    await user.press(getButton() as NonNullable<ReturnType<typeof getButton>>);
  };
  const add = async (name: string, email: string) => {
    await press('Add a user');
    await enter(name, email);
    await submit();
  };
  const getListed = () => screen.getAllByText(/@dunbrisk.test$/).map(({ props }) => props.children);

  test('an entry that is corrected keeps its place, and one that is taken off goes', async () => {
    start();
    await add('Ann', 'ann@dunbrisk.test ');
    await add('Bob', 'bob@dunbrisk.test');
    await press('Edit Ann');
    await enter('Anna', 'anna@dunbrisk.test');
    await submit();
    await waitFor(() => expect(getListed()).toEqual(['anna@dunbrisk.test', 'bob@dunbrisk.test']));

    await press('Remove Bob');
    await press('Confirm');
    await waitFor(() => expect(getListed()).toEqual(['anna@dunbrisk.test']));
  });

  test.each(['ANN@dunbrisk.test', 'milo@dunbrisk.test'])('nobody is added twice, as %s would be', async email => {
    start();
    await add('Ann', 'ann@dunbrisk.test');
    await press('Add a user');
    await enter('Other', email);
    await screen.findByText('User with this email has already been added');
  });

  test('they are kept when they could not be added', async () => {
    start();
    await add('Ann', 'ann@dunbrisk.test ');
    sandbox.failNext('accounts/add-users', 500, { id: EErrorId.AccountMaxLinkedAccountsReached });
    await press('Continue');
    await screen.findByText(/We could not add these users/);
    await press('Close');
    await press('Continue');
    await screen.findByText('Success');
    expect(getMembers()).toEqual(['user-family', 'user-milo', 'user-ann@dunbrisk.test']);
  });

  test.each([EAccountApproach.ChargePerWash, EAccountApproach.ChargePerVehicleSingle])(
    'nobody is typed in for an account that cannot be shared (%s)',
    async approach => {
      findAccount().account_approach__c = approach;
      start();
      await screen.findByText(/cannot be shared/);
      expect(screen.queryByRole('button', { name: 'Add a user' })).toBeNull();
    },
  );
});
