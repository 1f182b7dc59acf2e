import { SessionForTests } from '@test/SessionForTests';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EEndpointType } from '@/common';
import { getRetryDelay } from './getRetryDelay';
import { GROUP_CONTEXT_NOT_READY, useSignalRGroup } from './useSignalRGroup';
import { useSignalRHub } from './useSignalRHub';
import { useSignalRMethod } from './useSignalRMethod';

const wrapper = ({ children }: PropsWithChildren) => <SessionForTests as="attendant">{children}</SessionForTests>;

function useSessions(locationId?: string, onUpdate: (payload: { sessionId: string }) => void = () => {}) {
  const context = locationId ? () => ({ locationId }) : GROUP_CONTEXT_NOT_READY;
  return {
    hub: useSignalRHub(),
    group: useSignalRGroup(EEndpointType.Attendant, 'tunnel-session', context),
    method: useSignalRMethod('TUNNEL_SESSION___Update', onUpdate),
  };
}

const listPosts = () =>
  sandbox.requests
    .filter(({ path }) => path.includes('/signalr/'))
    .map(({ path, body }) => [path.split('/').at(-1), (body as { connectionId: string }).connectionId]);

const listLeaves = () =>
  sandbox.requests
    .filter(({ path }) => path.endsWith('/unsubscribe'))
    .map(({ body }) => (body as { groupContext: { locationId: string } }).groupContext.locationId);

test('what happens at the site reaches whoever joined its group, and nobody else', async () => {
  const onUpdate = jest.fn();
  const { result } = renderHook(() => useSessions('site-2', onUpdate), { wrapper });
  await waitFor(() => expect(result.current.group?.value).toBeTruthy());
  expect(result.current.method?.value).toEqual({ subscribed: true });

  sandbox.lane.arrive('member', 'site-1');
  const { id } = sandbox.lane.arrive('family');

  await waitFor(() => expect(onUpdate).toHaveBeenCalled());
  expect(onUpdate.mock.calls).toEqual([[{ sessionId: id }]]);
});

test('a cut connection comes back by itself and joins anew, after it has left under its earlier id', async () => {
  const onUpdate = jest.fn();
  const { result } = renderHook(() => useSessions('site-2', onUpdate), { wrapper });
  await waitFor(() => expect(result.current.group?.value).toBeTruthy());
  const before = result.current.hub?.value?.connectionId;

  const restore = sandbox.hub.cut();
  await waitFor(() => expect(result.current).toMatchObject({ method: { value: { subscribed: false } } }));
  expect(result.current.group).toBeUndefined();
  restore();
  await waitFor(() => expect(result.current.group?.value).toBeTruthy(), { timeout: 5000 });

  const after = result.current.hub?.value?.connectionId;
  expect(after).not.toBe(before);
  expect(listPosts()).toEqual([
    ['subscribe', before],
    ['unsubscribe', before],
    ['subscribe', after],
  ]);
  sandbox.lane.arrive('family');
  await waitFor(() => expect(onUpdate).toHaveBeenCalledTimes(1));
});

test('a connection that the server has closed for good is made anew', async () => {
  const onUpdate = jest.fn();
  const { result } = renderHook(() => useSessions('site-2', onUpdate), { wrapper });
  await waitFor(() => expect(result.current.group?.value).toBeTruthy());

  sandbox.hub.dismiss();
  await waitFor(() => expect(result.current.group).toBeUndefined());
  await waitFor(() => expect(result.current.group?.value).toBeTruthy(), { timeout: 5000 });
  sandbox.lane.arrive('family');
  await waitFor(() => expect(onUpdate).toHaveBeenCalledTimes(1));
});

test('who is refused is not in the group, and asks again', async () => {
  sandbox.failNext('signalr/tunnel-session/subscribe', 500);
  const { result } = renderHook(() => useSessions('site-2'), { wrapper });

  await waitFor(() => expect(listPosts()).toHaveLength(1));
  expect(result.current.group).toBeUndefined();
  await waitFor(() => expect(result.current.group?.value).toBeTruthy(), { timeout: 5000 });
});

test('a group that could not be left is left later, unless somebody is back in it', async () => {
  const { result, rerender } = renderHook(({ site }: { site: string }) => useSessions(site), {
    wrapper,
    initialProps: { site: 'site-1' },
  });
  const moveTo = async (site: string) => {
    rerender({ site });
    await waitFor(() => expect(result.current.group?.value).toBeTruthy());
  };
  await moveTo('site-1');
  sandbox.failNext('signalr/tunnel-session/unsubscribe', 500);
  await moveTo('site-2');
  await waitFor(() => expect(listLeaves()).toEqual(['site-1', 'site-1']), { timeout: 5000 });

  sandbox.failNext('signalr/tunnel-session/unsubscribe', 500);
  await moveTo('site-1');
  await moveTo('site-2');
  await act(() => new Promise(resolve => setTimeout(resolve, 1500)));
  expect(listLeaves().slice(2)).toEqual(['site-2', 'site-1']);
});

test('a group that somebody has left by signing out is left with the next sign-in', async () => {
  const before = renderHook(() => useSessions('site-1'), { wrapper });
  await waitFor(() => expect(before.result.current.group?.value).toBeTruthy());
  sandbox.failNext('signalr/tunnel-session/unsubscribe', 500);
  before.unmount();
  await act(() => new Promise(resolve => setTimeout(resolve, 1500)));
  expect(listLeaves()).toEqual(['site-1']);

  renderHook(() => useSessions('site-2'), { wrapper });
  await waitFor(() => expect(listLeaves()).toEqual(['site-1', 'site-1']), { timeout: 5000 });
});

test('a group has one user; the next one gets it when the first has gone', async () => {
  const first = renderHook(() => useSessions('site-2'), { wrapper });
  await waitFor(() => expect(first.result.current.group?.value).toBeTruthy());

  const second = renderHook(() => useSessions('site-2'), { wrapper });
  expect(second.result.current.group?.error).toEqual(
    new Error('SignalR group endpoint (tunnel-session) is already in use.'),
  );

  first.unmount();
  await waitFor(() => expect(second.result.current.group?.value).toBeTruthy());
});

test('a group is joined when its site is known, and changed with the site', async () => {
  const { result, rerender } = renderHook(({ site }: { site?: string }) => useSessions(site), {
    wrapper,
    initialProps: { site: undefined as string | undefined },
  });
  await waitFor(() => expect(result.current.hub?.value).toBeTruthy());
  expect(listPosts()).toEqual([]);

  rerender({ site: 'site-1' });
  await waitFor(() => expect(result.current.group?.value).toBeTruthy());
  act(() => rerender({ site: 'site-2' }));
  await waitFor(() => expect(result.current.group?.value).toBeTruthy());

  expect(listPosts().map(([post]) => post)).toEqual(['subscribe', 'unsubscribe', 'subscribe']);
});

test.each([
  [0, 0],
  [4, 4000],
  [5, 5000],
  [6, 10_000],
  [10, 30_000],
  [99, 30_000],
])('after %i attempts the next one waits %i ms', (attempts, delay) => expect(getRetryDelay(attempts)).toBe(delay));
