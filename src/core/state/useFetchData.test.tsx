import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, startTransition, use } from 'react';
import { ApiContext } from '@/core/requests/ApiContext';
import { useFetchData } from './useFetchData';
import { useFetchDataByKey } from './useFetchDataByKey';
import { useFetchDataWithDependencies } from './useFetchDataWithDependencies';
import { useRetryWhileMissing } from './useRetryWhileMissing';

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));

/** Answers that the test gives when it wants to, in whatever order. */
function createServer() {
  const calls: { resolve: (text: string) => void; reject: (error: Error) => void }[] = [];
  const ask = () => new Promise<string>((resolve, reject) => calls.push({ resolve, reject }));
  return { ask, calls, answer: (index: number, text: string) => act(async () => calls[index]?.resolve(text)) };
}

test('of two loads only the later one writes its outcome, though it ends first', async () => {
  const server = createServer();
  const { result } = renderHook(() => useFetchData(server.ask));
  expect(result.current).toMatchObject({ data: null, loading: true, isError: false });

  let later: Promise<boolean> | undefined;
  act(() => {
    later = result.current.retry();
  });
  await server.answer(1, 'new');
  await server.answer(0, 'old');

  expect(await later).toBe(true);
  expect(result.current).toMatchObject({ data: 'new', loading: false });
});

test('a failure is shown, and cleared by the next load, which keeps the data on screen', async () => {
  const server = createServer();
  const { result } = renderHook(() => useFetchData(server.ask));
  await server.answer(0, 'first');

  act(() => void result.current.retry({ setLoading: false }));
  expect(result.current).toMatchObject({ data: 'first', loading: false });
  await act(async () => server.calls[1]?.reject(new Error('offline')));
  expect(result.current).toMatchObject({ data: 'first', error: new Error('offline'), isError: true, loading: false });

  act(() => void result.current.retry());
  expect(result.current).toMatchObject({ data: 'first', error: null, isError: false, loading: true });
});

test('a failure stays on the screen while what is missing is asked for again, at growing intervals', async () => {
  jest.useFakeTimers();
  const server = createServer();
  const { result, rerender } = renderHook(
    ({ id }: { id: string }) => {
      const loader = useFetchDataByKey(id, server.ask);
      useRetryWhileMissing(loader);
      return loader;
    },
    { initialProps: { id: 'one' } },
  );
  const fail = () => act(async () => server.calls.at(-1)?.reject(new Error('offline')));
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  await fail();
  await pass(2000);
  expect(server.calls).toHaveLength(2);
  expect(result.current).toMatchObject({ isError: true, loading: false });
  await fail();
  await pass(2000);
  expect(server.calls).toHaveLength(2);
  await pass(2000);
  expect(server.calls).toHaveLength(3);
  await server.answer(2, 'there');
  expect(result.current).toMatchObject({ data: 'there', isError: false });

  // A failure of another day begins anew.
  rerender({ id: 'two' });
  await fail();
  await pass(2000);
  expect(server.calls).toHaveLength(5);
  jest.useRealTimers();
});

test('a load whose screen has gone writes nothing', async () => {
  const server = createServer();
  const { result, unmount } = renderHook(() => useFetchData(server.ask, { handleInitialDataLoad: false }));
  let pending: Promise<boolean> | undefined;
  act(() => {
    pending = result.current.retry();
  });
  unmount();
  const afterwards = result.current.retry();
  server.calls.forEach(call => {
    call.resolve('late');
  });
  expect([await pending, await afterwards]).toEqual([false, false]);
});

test('a change of a dependency loads anew, and the answer for the earlier one is dropped', async () => {
  const server = createServer();
  const { result, rerender } = renderHook(
    ({ site }: { site: string }) => useFetchDataWithDependencies(server.ask, [site]),
    { initialProps: { site: 'north' } },
  );
  expect(result.current.loading).toBe(true);
  rerender({ site: 'south' });
  await server.answer(0, 'north');
  expect(result.current).toMatchObject({ data: null, loading: true });
  await server.answer(1, 'south');
  expect(result.current).toMatchObject({ data: 'south', loading: false });
});

describe('when another customer comes into force', () => {
  function renderLoader() {
    const server = createServer();
    let userKey = 'ann';
    const { result, rerender } = renderHook(() => useFetchData(server.ask), {
      wrapper: ({ children }: PropsWithChildren) => (
        <ApiContext value={{ ...use(ApiContext), userKey }}>{children}</ApiContext>
      ),
    });
    const switchTo = (next: string) => {
      userKey = next;
      rerender({});
    };
    return { server, result, switchTo };
  }

  test("neither the balance that is there nor one on its way appears under the next customer's name", async () => {
    const { server, result, switchTo } = renderLoader();
    await server.answer(0, "Ann's");
    act(() => void result.current.retry());

    switchTo('bob');
    expect(result.current).toMatchObject({ data: null, loading: true });
    await server.answer(1, "Ann's, later");
    expect(result.current).toMatchObject({ data: null, loading: true });
    await server.answer(2, "Bob's");
    expect(result.current).toMatchObject({ data: "Bob's", loading: false });
  });

  test('what is set along with the change stays, what an earlier screen sets late does not come', async () => {
    const { server, result, switchTo } = renderLoader();
    await server.answer(0, "Ann's");
    const setForAnn = result.current.setData;

    act(() => setForAnn("Bob's, from the switch"));
    switchTo('bob');
    expect(result.current.data).toBe("Bob's, from the switch");
    act(() => setForAnn("Ann's, too late"));
    expect(result.current.data).toBe("Bob's, from the switch");
  });

  test('an update that React has put off takes no answer away from them', async () => {
    const { server, result, switchTo } = renderLoader();
    act(() => {
      startTransition(() => result.current.setData("Ann's"));
      switchTo('bob');
    });
    await server.answer(1, "Bob's");
    expect(result.current).toMatchObject({ data: "Bob's", loading: false });
  });
});

test('what is set by hand outlives an answer that was asked for before', async () => {
  const server = createServer();
  const { result } = renderHook(() => useFetchData(server.ask));
  act(() => result.current.setData('changed'));
  await server.answer(0, 'from before the change');
  expect(result.current).toMatchObject({ data: 'changed', loading: false });
});

test('data of one key never appears under another, and without a key nothing is asked', async () => {
  const server = createServer();
  const seen: unknown[] = [];
  const { result, rerender } = renderHook(
    ({ vehicle }: { vehicle?: string }) => {
      const loader = useFetchDataByKey(vehicle, server.ask);
      seen.push([vehicle, loader.data]);
      return loader;
    },
    { initialProps: {} },
  );
  expect(result.current.loading).toBe(false);
  expect(server.calls).toHaveLength(0);

  rerender({ vehicle: 'red' });
  expect(result.current.loading).toBe(true);
  await server.answer(0, 'plan of the red one');
  const retryFromBefore = result.current.retry;
  rerender({ vehicle: 'blue' });
  expect(result.current).toMatchObject({ data: null, loading: true });
  await server.answer(1, 'plan of the blue one');
  expect(seen).not.toContainEqual(['blue', 'plan of the red one']);

  act(() => void retryFromBefore());
  await server.answer(2, 'newer plan of the blue one');
  expect(result.current.data).toBe('newer plan of the blue one');
});
