import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { deleteItemAsync } from 'expo-secure-store';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { AttendantAppNavigator } from '@/attendant/navigation/AttendantAppNavigator';
import { EButtonActionOptions, EPopupTrigger, EPopupType } from '@/common';
import { AttendantAppHomeScreen } from './home/AttendantAppHomeScreen';
import { AttendantModeOverflowMenu } from './menu/AttendantModeOverflowMenu';
import { AmShareAppScreen } from './sharing/AmShareAppScreen';

let served: ReturnType<typeof useServed>['served'];

function Home() {
  ({ served } = useServed());
  return <AttendantAppHomeScreen />;
}

test('staff without a PIN are given one, and shown it, also where the first answer was lost', async () => {
  const staff = sandbox.data.people.find(({ userId }) => userId === 'user-lead');
  delete staff?.pin;
  sandbox.loseNext('generate-pin');
  render(<AttendantAppHomeScreen />, { wrapper: inAttendantApp('lead') });
  await screen.findByText(/Failed to generate PIN/);
  await press('Try Again');
  expect(await screen.findByText(/^\d{6}$/)).toHaveTextContent(String(staff?.pin));
});

test('the help for staff leads to where customers join, also after it could not be loaded', async () => {
  const page = { popup_text: 'Sign them up here', button_text: 'To the plans', promo_code: 'JOIN' };
  sandbox.data.popups.push({
    trigger: EPopupTrigger.AttendantModeAddUser,
    popup: {
      external_id__c: 'help',
      popup_type__c: EPopupType.PageBuilder,
      popupPages: [{ ...page, button_action_type: EButtonActionOptions.SubscriptionPromotion }],
    },
  });
  sandbox.failNext('popups/get-popup', 500);
  render(<Home />, { wrapper: inAttendantApp('attendant', { serving: 'user-member' }) });
  await press('Training Wheels');
  await screen.findByText(/something went wrong/i);
  await press('Close');
  await press('Training Wheels');
  await press('To the plans');
  expect(getRoute()).toEqual(['AttendantWizard', expect.objectContaining({ screen: 'SelectPlan' })]);
  // Whoever joins isn't the customer before.
  expect(served.customer).toBeUndefined();
});

test('a customer is texted where to find the app, and again where that failed', async () => {
  sandbox.failNext('send-app-link-message', 500);
  render(<AmShareAppScreen />, { wrapper: inAttendantApp() });
  await press('Send link to customer');
  fireEvent.changeText(await screen.findByLabelText(/Phone Number/), '6085550122');
  await press('Send Link');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Done' })).toBeEnabled());
  expect(sandbox.data.reports.texts).toEqual([]);

  await press('Send link to customer');
  await waitFor(() => expect(screen.getByLabelText(/Phone Number/)).toHaveDisplayValue('608-555-0122'));
  await press('Send Link');
  await waitFor(() =>
    expect(sandbox.data.reports.texts).toEqual([
      expect.objectContaining({ phoneNumber: '6085550122', message: expect.stringMatching(/http/) }),
    ]),
  );
});

test("staff leave the attendant app also when its printer can't be forgotten", async () => {
  render(<AttendantModeOverflowMenu />, { wrapper: inAttendantApp() });
  await press('Attendant mode overflow menu button');
  await pressText('Exit Attendant Mode');
  jest.mocked(deleteItemAsync).mockRejectedValueOnce(new Error('The store is locked.'));
  await press('Confirm');
  await waitFor(() => expect(screen.queryByLabelText('Attendant mode overflow menu button')).toBeNull());
});

test('support that is asked for in a dialog of the home screen is not covered by it', async () => {
  render(<AttendantAppNavigator />, { wrapper: inAttendantApp('lead') });
  await press('Switch attendant');
  await press('Forgot PIN?');
  fireEvent.changeText(await screen.findByLabelText(/Email Address/), 'nobody@dunbrisk.test');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled());
  await press('Send');
  await pressText(/Need assistance/i);
  await pressText('Support Ticket');
  await waitFor(() => expect(getRoute()[0]).toBe('CreateTicketScreen'));
  await waitFor(() => expect(screen.queryByText('Enter PIN to Switch')).toBeNull());
});
