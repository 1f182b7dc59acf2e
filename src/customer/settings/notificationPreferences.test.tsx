import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { NotificationPreferencesScreen } from './NotificationPreferencesScreen';

const user = userEvent.setup();
const show = () => render(<NotificationPreferencesScreen />, { wrapper: inCustomerApp() });
const turn = (element: ReturnType<typeof screen.getByRole>, isOn: boolean) => fireEvent(element, 'valueChange', isOn);
const findSwitch = async (section: string, name: string) =>
  within(await screen.findByLabelText(section)).getByRole('switch', { name });

const saved = () =>
  sandbox.requests.filter(({ path }) => path.endsWith('update-current-user-mobile')).map(({ body }) => body);

test('each switch is saved by itself, and the last touch counts', async () => {
  show();
  const texts = await findSwitch('Marketing Communications', 'Text Messages');
  const emails = await findSwitch('Account Notifications', 'Emails');
  const release = sandbox.holdNext('update-current-user-mobile');
  turn(texts, true);
  turn(emails, false);
  turn(texts, false);
  expect(texts).not.toBeChecked();
  expect(emails).not.toBeChecked();

  release();
  await waitFor(() => expect(saved()).toHaveLength(3));
  expect(saved()).toEqual([
    { receive_promotion_texts: true },
    { receive_account_emails: false },
    { receive_promotion_texts: false },
  ]);
  await waitFor(() => expect(sandbox.requests.at(-1)?.status).toBe(200));
  expect(texts).not.toBeChecked();
  expect(emails).not.toBeChecked();
});

test('a switch whose saving failed goes back', async () => {
  show();
  const emails = await findSwitch('Account Notifications', 'Emails');
  sandbox.failNext('update-current-user-mobile', 500);
  turn(emails, false);
  await screen.findByText(/could not save your choice/);
  expect(emails).toBeChecked();
});

test('whoever has stopped the texts once is told how to get them again', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  sandbox.data.tables.twilioOptOutNumber = [
    { phone_number: '6085550122', message_service_sid: 'MG_sandbox', twilio_number: '6085550102' },
  ];
  sandbox.data.branding.configurableTexts.push({
    id: 999,
    name: 'TWILIO_OPT_IN_HELPER_TEXT',
    value__c: '[BusinessName] misses you: [twilio_promotion_phone_number], or [twilio_promotion_phone_number].',
  });
  show();
  const [number, ...others] = await screen.findAllByRole('link', { name: '608-555-0102' });
  expect(others).toHaveLength(1);
  expect(screen.getByText(/^Dunbrisk misses you/)).toBeOnTheScreen();
  if (number) await user.press(number);
  expect(openURL).toHaveBeenCalledWith('sms:6085550102?body=START');
});
