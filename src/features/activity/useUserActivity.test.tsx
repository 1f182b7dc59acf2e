import { issueCode } from '@sandbox/washes/washCodes';
import { SessionForTests } from '@test/SessionForTests';
import { sandbox } from '@test/sandbox';
import { act, renderHook } from '@testing-library/react-native';
import { EMobileUserActivityStatusId } from '@/common';
import { useUserActivity } from './useUserActivity';

const INCOMPLETE = 'car-service-activity/get-incomplete-activity';
const VOID = 'car-service-activity/mark-activity-as-voided';
const RETURN = 'wash-wallet/return-stored-wash-to-wallet';

beforeEach(() => {
  issue('user-member', { isMemberWash: true });
});

test('the last car wash and the waiting code are known to every screen, until the customer signs out', async () => {
  const home = open();
  expect(home.current).toMatchObject({ loading: true, incompleteActivity: undefined });
  const deals = open();

  await act(home.current.fetchUserActivity);
  for (const screen of [home, deals]) {
    expect(screen.current).toMatchObject({
      loading: false,
      lastUserCarWashActivity: { dunbrisk_location__r__external_id__c: 'site-2' },
      incompleteActivity: { external_id__c: 'code-1', mobileUserActivity: { pay_per_service__c: false } },
    });
  }

  act(home.current.forgetUserActivity);
  expect(deals.current).toMatchObject({ loading: true, incompleteActivity: undefined });
});

test('nobody sees the code of the customer before them, also when it comes late', async () => {
  issue('user-family');
  let customer = 'user-member';
  const { result, rerender } = renderHook(useUserActivity, {
    wrapper: ({ children }) => (
      <SessionForTests as="attendant" impersonatingUserId={customer}>
        {children}
      </SessionForTests>
    ),
  });
  const releases = [INCOMPLETE, RETURN].map(sandbox.holdNext);
  // The server refuses to take this wash back.
  const late = [result.current.fetchUserActivity(), result.current.returnStoredWashToWallet(7)];

  customer = 'user-family';
  rerender({});
  await act(result.current.fetchUserActivity);
  await act(async () => {
    for (const release of releases) release();
    await Promise.all(late);
  });
  expect(result.current.incompleteActivity?.external_id__c).toBe('code-2');

  customer = 'user-member';
  rerender({});
  expect(result.current.incompleteActivity).toBeUndefined();
});

test('a guest is never shown the code of the guest before', async () => {
  issue('user-guest');
  const { result } = renderHook(useUserActivity, {
    wrapper: ({ children }) => (
      <SessionForTests as="attendant" impersonatingUserId="user-guest">
        {children}
      </SessionForTests>
    ),
  });
  await act(result.current.fetchUserActivity);
  expect(result.current).toMatchObject({ loading: false, incompleteActivity: undefined });
  act(() => result.current.holdIncompleteActivity({ external_id__c: 'code-9', name: '9' }));
  expect(result.current.incompleteActivity).toBeUndefined();
});

test('what was known of a customer is asked for anew when they come back', async () => {
  let customer = 'user-member';
  const { result, rerender } = renderHook(useUserActivity, {
    wrapper: ({ children }) => (
      <SessionForTests as="attendant" impersonatingUserId={customer}>
        {children}
      </SessionForTests>
    ),
  });
  await act(result.current.fetchUserActivity);
  expect(result.current.incompleteActivity).toBeDefined();
  for (customer of ['user-family', 'user-member']) rerender({});
  expect(result.current).toMatchObject({ loading: true, incompleteActivity: undefined });
});

test('a code that ends is gone at once, whatever the server says and whichever answer is still on its way', async () => {
  const screen = open();
  await act(screen.current.fetchUserActivity);

  const release = sandbox.holdNext(INCOMPLETE);
  const late = screen.current.fetchUserActivity();
  sandbox.failNext(VOID, 500);
  await act(() => expect(screen.current.markActivityAsVoided('code-1')).rejects.toThrow(VOID));
  await act(() => {
    release();
    return late;
  });
  expect(screen.current).toMatchObject({ loading: false, incompleteActivity: undefined });
});

test.each([
  ['mark-activity-as-complete', 'markActivityAsCompleted'],
  ['force-complete-i-wash', 'forceVOvevComplete'],
] as const)(
  'a used code stays away though the server has not heard of it, and it does later: %s',
  async (call, end) => {
    const used = issue('user-member');
    const screen = open();
    sandbox.failAlways(call, 503);
    await act(() => expect(screen.current[end]('code-2')).rejects.toThrow(call));
    await act(screen.current.fetchUserActivity);
    // The server is asked again: another code may wait behind this one.
    expect(screen.current).toMatchObject({ loading: true, incompleteActivity: undefined });
    expect(sandbox.requests.filter(({ path }) => path.endsWith(call))).toHaveLength(2);

    sandbox.recover();
    await act(screen.current.fetchUserActivity);
    expect(screen.current.incompleteActivity?.external_id__c).toBe('code-1');
    expect(used?.status_id).toBe(EMobileUserActivityStatusId.Finished);
  },
);

test('what the server fails to tell leaves what was known, and the caller hears of it', async () => {
  const screen = open();
  await act(screen.current.fetchUserActivity);
  sandbox.failNext(INCOMPLETE, 500);
  await act(() => expect(screen.current.fetchUserActivity()).rejects.toThrow(INCOMPLETE));
  expect(screen.current).toMatchObject({ loading: true, incompleteActivity: { external_id__c: 'code-1' } });
});

test('a code that was left is offered again soon, also while the server is silent', async () => {
  const screen = open();
  await act(screen.current.fetchUserActivity);
  act(screen.current.leaveCode);
  expect(screen.current.isCodeInDoubt).toBe(true);

  const release = sandbox.holdNext(INCOMPLETE);
  jest.useFakeTimers();
  const late = screen.current.fetchUserActivity();
  act(() => jest.advanceTimersByTime(5000));
  expect(screen.current.isCodeInDoubt).toBe(false);
  jest.useRealTimers();
  await act(() => {
    release();
    return late;
  });
});

test('a wash goes back to the wallet, and a failure of that is kept from the customer', async () => {
  const activity = issue('user-member', { storedWashId: 7 });
  const screen = open();
  await act(() => screen.current.returnStoredWashToWallet(7));
  expect(activity?.status_id).toBe(EMobileUserActivityStatusId.Void);
  await act(() => screen.current.returnRemoteWashToWallet(99));
  expect(sandbox.requests.findLast(({ path }) => path.endsWith('return-remote-wash-to-wallet'))?.status).toBe(404);
});

function issue(userId: string, wash?: object) {
  return issueCode(sandbox.data, { userId, locationId: 'site-2', washTypeId: 2, ...wash });
}

function open() {
  return renderHook(useUserActivity, { wrapper: SessionForTests }).result;
}
