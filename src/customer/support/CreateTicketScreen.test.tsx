import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { use, useState } from 'react';
import { Text } from 'react-native';
import { BottomSheetContext } from '@/ui';
import { CreateZenDeskTicketCustomerApp } from './CreateZenDeskTicketCustomerApp';

const user = userEvent.setup();

async function open() {
  render(<CreateZenDeskTicketCustomerApp />, { wrapper: inCustomerApp('member') });
  await press('What can we assist you with?');
}

async function fillIn() {
  await press('A payment');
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
  expect(getRoute()).toEqual(['Root']);
});

test('a ticket that could not be sent is not said to be', async () => {
  sandbox.failNext('zendesk/create-zendesk-ticket', 500);
  await open();
  await fillIn();
  await press('Go Back');
  expect(getRoute()).toEqual(['Root']);
});

test('a sheet from which one came to the ticket does not cover it', async () => {
  render(<CardSheet />, { wrapper: inCustomerApp('member') });
  await press('Change card');
  await press('Ask support');
  await screen.findByText('How can we help?');
  await waitFor(() => expect(screen.queryByText('Ask support')).toBeNull());
});

function CardSheet() {
  const { replaceModalContentIfOpen } = use(BottomSheetContext);
  const [isAsking, setIsAsking] = useState(false);
  const open = () =>
    replaceModalContentIfOpen(
      <Text role="button" onPress={() => setIsAsking(true)}>
        Ask support
      </Text>,
    );
  if (isAsking) return <CreateZenDeskTicketCustomerApp />;
  return (
    <Text role="button" onPress={open}>
      Change card
    </Text>
  );
}
