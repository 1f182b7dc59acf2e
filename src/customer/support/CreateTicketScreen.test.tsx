import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ThemeForTests } from '@test/renderWithTheme';
import { sandbox } from '@test/sandbox';
import { UserSessionForTests } from '@test/UserSessionForTests';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { NeedsAssistanceProvider, useNeedsAssistanceContext } from '@/core';
import { CreateZenDeskTicketCustomerApp } from './CreateZenDeskTicketCustomerApp';

const user = userEvent.setup();
const Stack = createNativeStackNavigator();

async function open() {
  const state = { index: 1, routes: [{ name: 'Before' }, { name: 'Ticket' }] };
  render(
    <NeedsAssistanceProvider>
      <ThemeForTests>
        <UserSessionForTests as="member">
          <Requester />
          <NavigationContainer initialState={state}>
            <Stack.Navigator>
              <Stack.Screen name="Before">{() => null}</Stack.Screen>
              <Stack.Screen name="Ticket" component={CreateZenDeskTicketCustomerApp} />
            </Stack.Navigator>
          </NavigationContainer>
        </UserSessionForTests>
      </ThemeForTests>
    </NeedsAssistanceProvider>,
  );
  await user.press(await screen.findByRole('button', { name: 'What can we assist you with?' }));
}

function Requester() {
  const { setNeedsAssistanceUser } = useNeedsAssistanceContext();
  useEffect(
    () => setNeedsAssistanceUser({ name: 'MARCUS EMBER', email__c: 'member@dunbrisk.test' }),
    [setNeedsAssistanceUser],
  );
  return null;
}

async function fillIn() {
  await user.press(await screen.findByRole('button', { name: 'A payment' }));
  await user.type(screen.getByLabelText('Subject'), 'Charged twice');
  const submit = screen.getByRole('button', { name: 'Submit' });
  expect(submit).toBeDisabled();
  await user.type(screen.getByLabelText('Tell us a little bit more'), 'On Monday.');
  await waitFor(() => expect(submit).toBeEnabled());
  await user.press(submit);
}

test('a ticket is sent, and then one goes back to where one was', async () => {
  await open();
  await fillIn();
  expect(await screen.findByText('Ticket Submitted')).toBeVisible();
  expect(sandbox.data.reports.tickets).toMatchObject([{ tags: ['payment'], requester: { name: 'Marcus Ember' } }]);
  await user.press(screen.getByRole('button', { name: 'Continue' }));
  expect(screen.queryByText('Ticket Submitted')).toBeNull();
});

test('a ticket that could not be sent is not said to be', async () => {
  sandbox.failNext('zendesk/create-zendesk-ticket', 500);
  await open();
  await fillIn();
  await user.press(await screen.findByRole('button', { name: 'Go Back' }));
  expect(screen.queryByText('Ticket Submitted')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Submit' })).toBeNull();
});
