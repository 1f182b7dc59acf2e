import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { press, pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { ECheckoutStatus } from '@/attendant/wizard/ECheckoutStatus';
import { wait } from '@/core';
import { AttendantWizardPlanSignupCreateCustomerScreen } from './AttendantWizardPlanSignupCreateCustomerScreen';
import { AttendantWizardRetailWashCreateCustomerScreen } from './AttendantWizardRetailWashCreateCustomerScreen';

const user = userEvent.setup();
const ZOE = { Name: 'Zoe Lane', 'Phone Number': '6085550321', 'Email Address': 'zoe@lane.test' };

let serving: ReturnType<typeof useServed>;
let wizard: ReturnType<typeof useAttendantWizardContext>;

function Observed({ children }: { children: ReactNode }) {
  serving = useServed();
  wizard = useAttendantWizardContext();
  return children;
}

/** The guest stands at the lane in a car that the cameras know only by its plate. */
async function open(screenToTest: ReactNode, fields: Record<string, string>) {
  const car = sandbox.lane.arrive({ plate: 'NEW4321' }, 'site-2', { userId: 'user-guest' });
  render(<Observed>{screenToTest}</Observed>, {
    wrapper: inAttendantApp('attendant', { serving: 'user-guest', sessionId: car.id }),
  });
  for (const [label, text] of Object.entries(fields)) {
    fireEvent.changeText(await screen.findByLabelText(label), text);
  }
  const button = await screen.findByRole('button', { name: 'Continue to Checkout' });
  await waitFor(() => expect(button).toBeEnabled());
  return { car, press: () => user.press(button) };
}
const findEmail = () => screen.getByLabelText('Email Address').props.value;

const listNew = () => sandbox.data.users.filter(({ email__c }) => email__c === 'zoe@lane.test');
const leadsTo = (name: string) =>
  waitFor(() => expect(getRoute()).toMatchObject(['AttendantWizard', { screen: name }]));

test('a customer whose answer is lost on the way is there once, and goes on with their plan', async () => {
  const { car, press } = await open(<AttendantWizardPlanSignupCreateCustomerScreen />, ZOE);
  sandbox.finishLate('create-user');
  await press();

  await leadsTo('AddVehicle');
  expect(listNew()).toHaveLength(1);
  expect(serving.served.customer?.userId).toBe(listNew()[0]?.external_id__c);
  expect(car.userId).toBe(serving.served.customer?.userId);
  await waitFor(() => expect(screen.queryByText('Creating user...')).toBeNull());
});

test.each([
  ['wants marketing texts gets them', true],
  ['wants none gets none, though that can only be noted at the second try', false],
])('a new customer who %s', async (_, isWanted) => {
  const { press } = await open(<AttendantWizardPlanSignupCreateCustomerScreen />, ZOE);
  if (!isWanted) await user.press(screen.getByRole('checkbox', { name: /Consent/ }));
  sandbox.failNext('update-current-user-mobile', 500);
  await press();
  await leadsTo('AddVehicle');
  expect(listNew()).toMatchObject([{ receive_promotion_texts: isWanted }]);
});

test('staff are told when a customer will get marketing texts against their wish, and the sale goes on', async () => {
  const { press } = await open(<AttendantWizardPlanSignupCreateCustomerScreen />, ZOE);
  await user.press(screen.getByRole('checkbox', { name: /Consent/ }));
  sandbox.failAlways('update-current-user-mobile', 500);
  const release = sandbox.holdNext('create-user');
  await press();
  await screen.findByText('Creating user...');
  await act(async () => release());
  expect(await screen.findByText(/zoe@lane.test wants no marketing texts/)).toBeOnTheScreen();
  await leadsTo('AddVehicle');
});

test('a new customer who is no longer served gets their account, and leads nobody away', async () => {
  const { car, press } = await open(<AttendantWizardPlanSignupCreateCustomerScreen />, ZOE);
  const release = sandbox.holdNext('create-user');
  await press();
  expect(await screen.findByText('Creating user...')).toBeOnTheScreen();

  act(() => serving.serve({ userId: 'user-member' }, { sessionId: null }));
  await act(async () => release());
  await waitFor(() => expect(car.userId).toBe(listNew()[0]?.external_id__c));
  await waitFor(() => expect(screen.queryByText('Creating user...')).toBeNull());
  expect(serving.served.customer).toEqual({ userId: 'user-member' });
  expect(getRoute()[0]).toBe('Here');
});

test('a customer who is refused is told so, and the next one can begin', async () => {
  const { press } = await open(<AttendantWizardPlanSignupCreateCustomerScreen />, ZOE);
  sandbox.failNext('create-user', 500);
  await press();
  expect(await screen.findByText(/There was an error processing your request/)).toBeOnTheScreen();
  await leadsTo('Home');
});

test('whoever has an account already, say from a sign-up that was broken off, is found from there', async () => {
  render(<AttendantWizardPlanSignupCreateCustomerScreen />, {
    wrapper: inAttendantApp('attendant', { serving: 'user-guest' }),
  });
  fireEvent.changeText(await screen.findByLabelText('Email Address'), 'member@dunbrisk.test');
  await pressText('Look up user?');
  expect(getRoute()).toEqual(['MemberLookup', { memberEmail: 'member@dunbrisk.test', fromAttendantWizard: true }]);
});

test('a text message that was lost on its way is sent again', async () => {
  for (const site of sandbox.data.sites) site.enable_quick_customer_sign_up = false;
  render(<AttendantWizardPlanSignupCreateCustomerScreen />, {
    wrapper: inAttendantApp('attendant', { serving: 'user-guest' }),
  });
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Zoe Lane');
  fireEvent.changeText(screen.getByLabelText('Phone Number'), '6085550321');
  const getButton = () => screen.getByRole('button', { name: 'Continue' });
  await waitFor(() => expect(getButton()).toBeEnabled());
  sandbox.failNext('send-sms-message', 500);
  await user.press(getButton());
  expect(await screen.findByText('Invalid phone number')).toBeOnTheScreen();
  await waitFor(() => expect(getButton()).toBeEnabled());
  await user.press(getButton());
  expect(await screen.findByText('Waiting for customer to respond with their email')).toBeOnTheScreen();
});

test('the name that came with an earlier plan is kept where staff are not asked for one', async () => {
  for (const site of sandbox.data.sites) site.enable_quick_customer_sign_up = false;
  sandbox.data.attendantMode.configuration.collect_name_on_signup = false;
  render(
    <Observed>
      <AttendantWizardPlanSignupCreateCustomerScreen />
    </Observed>,
    { wrapper: inAttendantApp('attendant', { serving: 'user-guest' }) },
  );
  const phone = await screen.findByLabelText('Phone Number');
  act(() => wizard.mergeCustomerInfo({ name: 'Zoe Lane' }));
  fireEvent.changeText(phone, '6085550321');
  await press('Continue');
  await waitFor(() => expect(wizard.customerInfo).toEqual({ name: 'Zoe Lane', phoneNumber: '608-555-0321' }));
});

/** Staff ask by text for an e-mail address, and the customer answers something else. */
async function getUselessReply() {
  sandbox.data.textReplies['6085550321'] = 'Who is this?';
  render(<AttendantWizardPlanSignupCreateCustomerScreen />, {
    wrapper: inAttendantApp('attendant', { serving: 'user-guest' }),
  });
  fireEvent.changeText(await screen.findByLabelText('Phone Number'), '6085550321');
  await press('Send Text to Return Email');
  await waitFor(() => expect(findEmail()).toBe('who is this?'));
}

test('a text reply that is no e-mail address can be deleted, and the next one is still awaited', async () => {
  await getUselessReply();

  const countAsked = () => sandbox.requests.filter(({ path }) => path.endsWith('receive-sms-message')).length;
  const asked = countAsked();
  fireEvent.changeText(screen.getByLabelText('Email Address'), '');
  await waitFor(() => expect(countAsked()).toBeGreaterThan(asked));
  await act(() => wait(50));
  expect(findEmail()).toBe('');
  sandbox.data.textReplies['6085550321'] = 'zoe@lane.test';
  await waitFor(() => expect(findEmail()).toBe('zoe@lane.test'), { timeout: 4000 });
});

test('a text reply that staff have deleted does not come back as they ask again', async () => {
  await getUselessReply();
  fireEvent.changeText(screen.getByLabelText('Email Address'), '');
  await act(() => wait(100));

  delete sandbox.data.textReplies['6085550321'];
  await press('Send Text to Return Email');
  await act(() => wait(100));
  expect(findEmail()).toBe('');
});

test('whoever is asked again by text is waited for, whatever they had answered before', async () => {
  for (const site of sandbox.data.sites) site.enable_quick_customer_sign_up = false;
  sandbox.data.textReplies['6085550321'] = 'Who is this?';
  render(<AttendantWizardPlanSignupCreateCustomerScreen />, {
    wrapper: inAttendantApp('attendant', { serving: 'user-guest' }),
  });
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Zoe Lane');
  fireEvent.changeText(screen.getByLabelText('Phone Number'), '6085550321');
  await press('Continue');
  expect(await screen.findByDisplayValue('who is this?')).toBeOnTheScreen();

  sandbox.data.textReplies['6085550321'] = 'zoe@lane.test';
  await press('pencil');
  await press('Continue');
  expect(await screen.findByDisplayValue('zoe@lane.test')).toBeOnTheScreen();
});

test('a sale goes on when the phone number is noted too late for the answer', async () => {
  const { car, press } = await open(<AttendantWizardRetailWashCreateCustomerScreen />, {
    'Phone Number': '6085550321',
  });
  sandbox.finishLate('execute-contact-update');
  await press();
  await waitFor(() => expect(wizard.checkoutStatus).toBe(ECheckoutStatus.Contact), { timeout: 4000 });
  expect(sandbox.data.contactPhones[car.contactId ?? '']).toBe('6085550321');
  expect(getRoute()).not.toMatchObject(['AttendantWizard', { screen: 'Home' }]);
});

test('whoever buys a single wash without an e-mail address is only noted, as they like it', async () => {
  const { car, press } = await open(<AttendantWizardRetailWashCreateCustomerScreen />, {
    'Phone Number': '6085550321',
  });
  await user.press(screen.getByRole('checkbox', { name: /Consent/ }));
  await press();

  await waitFor(() => expect(wizard.checkoutStatus).toBe(ECheckoutStatus.Contact));
  expect(sandbox.data.contactPhones[car.contactId ?? '']).toBe('6085550321');
  const update = sandbox.requests.find(({ path }) => path.endsWith('execute-contact-update'));
  expect(update?.body).toMatchObject({
    additive: { receivePromotionTexts: false, vehicles: [{ licensePlate: { state: 'WI', number: 'NEW4321' } }] },
  });
  expect(serving.served.customer?.userId).toBe('user-guest');
});
