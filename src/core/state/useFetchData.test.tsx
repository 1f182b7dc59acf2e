import { act, renderHook } from '@testing-library/react-native';
import { useFetchData } from './useFetchData';
import { useFetchDataWithDependencies } from './useFetchDataWithDependencies';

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
  const seen: boolean[] = [];
  const { result, rerender } = renderHook(
    ({ site }: { site: string }) => {
      const loader = useFetchDataWithDependencies(server.ask, [site]);
      seen.push(loader.loading);
      return loader;
    },
    { initialProps: { site: 'north' } },
  );
  expect(seen.slice(0, 2)).toEqual([false, true]);

  rerender({ site: 'south' });
  await server.answer(0, 'north');
  expect(result.current).toMatchObject({ data: null, loading: true });
  await server.answer(1, 'south');
  expect(result.current).toMatchObject({ data: 'south', loading: false });
});
