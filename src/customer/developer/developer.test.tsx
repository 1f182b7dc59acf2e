import { inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { MoreMenuItemsScreen } from '@/customer/navigation/menu/MoreMenuItemsScreen';
import { EkDevScreen } from './EkDevScreen';
import { Playground } from './Playground';

const user = userEvent.setup();

const toggle = async (name: string) => {
  const control = await screen.findByRole('switch', { name });
  fireEvent(control, 'valueChange', !control.props.value);
};
const requestsTo = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path));

test('another role changes the app at once, and leaves the screen where it is', async () => {
  render(
    <>
      <EkDevScreen />
      <MoreMenuItemsScreen />
    </>,
    { wrapper: inCustomerApp('admin') },
  );
  await screen.findByText('Developer');
  await toggle('CSR Role');
  await toggle('Admin Role');
  expect(screen.getByText('Developer')).toBeOnTheScreen();
  await toggle('CSR Role');
  expect(screen.queryByText('Developer')).toBeNull();
  await toggle('Admin Role');
  expect(screen.getByText('Developer')).toBeOnTheScreen();
});

test('staff see the app as a guest does, as a member, and as one whose payment is overdue', async () => {
  render(<EkDevScreen />, { wrapper: inCustomerApp('member') });
  const member = await screen.findByLabelText('Member (Marketing Preview)');
  await waitFor(() => expect(member.props.value).toBe(true));
  const switched: boolean[][] = [];
  for (const name of ['Member (Marketing Preview)', 'Member (Marketing Preview)', 'Overdue', 'Overdue']) {
    await toggle(name);
    switched.push(['Member (Marketing Preview)', 'Overdue'].map(title => screen.getByLabelText(title).props.value));
  }
  expect(switched).toEqual([
    [false, false],
    [true, false],
    [true, true],
    [true, false],
  ]);
});

test('the washes of today go, from the midnight of this place on', async () => {
  render(<EkDevScreen />, { wrapper: inCustomerApp('admin') });
  const release = sandbox.holdNext('clear-usage-history');
  await press("Clear today's usage history");
  expect(screen.getByRole('button', { name: 'Clear all usage history' })).toBeDisabled();
  release();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Clear all usage history' })).toBeEnabled());

  const midnight = new Date();
  midnight.setHours(0, 0, 0, 0);
  expect(requestsTo('clear-usage-history')).toMatchObject([{ body: { fromDate: midnight.toISOString() } }]);

  sandbox.failNext('clear-redeemed-deals', 500);
  await press('Clear redeemed deals');
  expect(await screen.findByText('This could not be cleared.')).toBeOnTheScreen();
});

test('staff are wherever they say', async () => {
  render(<EkDevScreen />, { wrapper: inCustomerApp('admin') });
  await press('Override user coordinates');
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await user.type(screen.getByLabelText('Latitude'), 'north');
  await user.type(screen.getByLabelText('Longitude'), '-89.5');
  expect(await screen.findByText('This is no number')).toBeOnTheScreen();
  await user.clear(screen.getByLabelText('Latitude'));
  await user.type(screen.getByLabelText('Latitude'), '43.1234');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
  await press('Save');

  expect(await screen.findByText('latitude: 43.1234')).toBeOnTheScreen();
  await press('Reset user coordinates override');
  expect(await screen.findByText('latitude: 43.06')).toBeOnTheScreen();
});

test('messages about promo codes can be looked at', async () => {
  render(<Playground />, { wrapper: inCustomerApp('admin') });
  await press('Multi Wash Type (FREEMULTI)');
  expect(await screen.findByText(/Ultimate/)).toBeOnTheScreen();
});
