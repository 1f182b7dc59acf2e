import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { DynamicSql } from '@/common';
import { ApiContext, type ApiContextValue } from '@/core';
import { useFetchDataDynamic, useFetchDataDynamicSql, useFetchDataDynamicSqlCount } from './dynamicQueries';

const post = jest.fn<Promise<unknown>, unknown[]>();
beforeEach(() => post.mockReset().mockImplementation(async () => []));

const requests = () => post.mock.calls.map(([, path, body]) => ({ path, body }));

function Server({ children }: PropsWithChildren) {
  return <ApiContext value={{ ...use(ApiContext), post: post as ApiContextValue['post'] }}>{children}</ApiContext>;
}

test('a document that is written in place neither loads again nor changes `retry`', async () => {
  const { result, rerender } = renderHook(({ limit }: { limit: number }) => useFetchDataDynamic('lanes', { limit }), {
    wrapper: Server,
    initialProps: { limit: 1 },
  });
  await act(async () => {});
  const { retry } = result.current;
  rerender({ limit: 1 });
  expect(result.current.retry).toBe(retry);

  rerender({ limit: 2 });
  expect(requests()).toEqual([{ path: 'dynamic/query/lanes', body: { limit: 1, count: false } }]);
  await act(async () => void result.current.retry());
  expect(requests()[1]?.body).toEqual({ limit: 2, count: false });
});

test('without a document only the question is sent; without a query nothing', async () => {
  renderHook(() => useFetchDataDynamic('employeeConfiguration'), { wrapper: Server });
  const { result } = renderHook(() => useFetchDataDynamicSql(null), { wrapper: Server });
  await act(async () => {});
  expect(requests()).toEqual([{ path: 'dynamic/query/employeeConfiguration', body: { count: false } }]);
  expect(result.current.data).toEqual([]);
});

test('a count waits for its first `retry` when it is told to', async () => {
  post.mockResolvedValue(3);
  const { result } = renderHook(
    () => useFetchDataDynamicSqlCount(new DynamicSql('kiosks'), { handleInitialDataLoad: false }),
    { wrapper: Server },
  );
  expect(requests()).toEqual([]);
  await act(async () => void result.current.retry());
  expect(requests()).toEqual([{ path: 'dynamic/query/kiosks', body: { count: true } }]);
  expect(result.current.data).toBe(3);
});
