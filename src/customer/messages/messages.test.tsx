import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { EkMessageScreen } from './EkMessageScreen';
import { useMessagesContext } from './MessagesContext';
import { MessagesScreen } from './MessagesScreen';

jest.mock('@/sdk/image-size', () => ({ getImageSize: async () => ({ width: 600, height: 360 }) }));

const ALL = 'messages/get-all-user-messages';
const READ = 'messages/read-message';
const callsTo = (operation: string) => sandbox.requests.filter(({ path }) => path.endsWith(operation));

async function openInbox() {
  const { result } = renderHook(useMessagesContext, { wrapper: inCustomerApp() });
  await waitFor(() => expect(result.current?.unreadCount).toBe(2));
  return () => result.current;
}

test('a message is read once the server knows, and what has arrived meanwhile stays', async () => {
  const inbox = await openInbox();
  const release = sandbox.holdNext(READ);
  const reading = inbox().readMessage(3);
  await waitFor(() => expect(callsTo(READ).map(({ body }) => body)).toEqual([{ messageId: 103 }]));
  expect(inbox().unreadCount).toBe(2);

  const [first] = sandbox.data.messages;
  if (first)
    sandbox.data.messages.unshift({ ...first, messageContentId: 4, messageData: { messageId: 104 }, readDate: null });
  await act(() => inbox().refreshMessages());
  await act(async () => {
    release();
    await reading;
  });
  expect(inbox().messages?.map(({ messageContentId, readDate }) => [messageContentId, !!readDate])).toEqual([
    [4, false],
    [3, true],
    [2, false],
    [1, true],
  ]);
});

test('of a message that came twice both copies are read', async () => {
  const inbox = await openInbox();
  const copy = sandbox.data.messages.find(({ messageContentId }) => messageContentId === 3);
  if (copy) sandbox.data.messages.push({ ...copy, messageData: { messageId: 105 } });
  await act(() => inbox().refreshMessages());
  expect(inbox().unreadCount).toBe(3);

  await act(() => inbox().readMessage(3));
  expect(inbox().unreadCount).toBe(1);
  await act(() => inbox().refreshMessages());
  expect(inbox().unreadCount).toBe(1);
});

test('a message that could not be marked stays unread, and the inbox is loaded anew', async () => {
  const inbox = await openInbox();
  sandbox.failNext(READ, 500);
  await act(() => inbox().readMessage(3));
  expect(callsTo(ALL)).toHaveLength(2);
  expect(inbox().unreadCount).toBe(2);
});

test('two pulls load the inbox once', async () => {
  const inbox = await openInbox();
  await act(() => Promise.all([inbox().refreshMessages(), inbox().refreshMessages()]));
  expect(callsTo(ALL)).toHaveLength(2);
});

test('the inbox leads to each message', async () => {
  render(<MessagesScreen />, { wrapper: inCustomerApp() });
  await pressText('Winter hours');
  expect(getRoute()).toEqual([
    'MessagesRoot',
    { screen: 'MessageDetail', params: { subject: 'Winter hours', messageContentId: 2 } },
  ]);
});

test('an empty inbox says so, and one that could not be loaded is no empty one', async () => {
  sandbox.failNext(ALL, 500);
  render(<MessagesScreen />, { wrapper: inCustomerApp('new') });
  await pressText('Try again');
  expect(await screen.findByText('No Messages Available')).toBeTruthy();
  expect(screen.getByText('Check back later to see if there are any new messages from Dunbrisk!')).toBeTruthy();
});

test('a message is marked when it is opened, and leads to its deal', async () => {
  render(<EkMessageScreen messageContentId={3} />, { wrapper: inCustomerApp() });
  const button = await screen.findByText('Get the Code');
  await waitFor(() => expect(callsTo(READ)).toHaveLength(1));
  fireEvent.press(button);
  const params = { dealId: 'deal-3', dealName: 'Coffee while you wait' };
  expect(getRoute()).toEqual(['DealsRoot', { screen: 'Details', params }]);
});

test('a message that was read before is not marked again, nor does a deal that is over show', async () => {
  const [message] = sandbox.data.messages;
  Object.assign(message ?? {}, { readDate: new Date().toISOString(), deal: { id: 'deal-3', active__c: false } });
  render(<EkMessageScreen messageContentId={3} />, { wrapper: inCustomerApp() });
  expect(await screen.findByText('While your car is washed')).toBeTruthy();
  expect(callsTo(READ)).toHaveLength(0);
  expect(screen.queryByText('View More')).toBeNull();
});

test('a message that is gone leads back', async () => {
  render(<EkMessageScreen messageContentId={99} />, { wrapper: inCustomerApp() });
  await waitFor(() => expect(getRoute()).toEqual(['Root']));
});
