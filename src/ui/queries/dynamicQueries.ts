import { useMemo } from 'react';
import type { DynamicQuery, DynamicSql } from '@/common';
import { EDynamicQueryType, useDynamicApi, useFetchData } from '@/core';

type LoadOptions = {
  /** Off for a query that waits for its first `retry`. */
  handleInitialDataLoad?: boolean;
  /** Off for what is the same for every user and account. */
  followsAccount?: boolean;
};

/**
 * The rows of a query; none while there is no query. It loads when the screen comes. A changed query is run by `retry`
 * alone, or by `useFetchDataWithDependencies`.
 */
export function useFetchDataDynamicSql<Row>(query?: DynamicSql | null, options?: LoadOptions) {
  const { dynamic } = useDynamicApi();
  return useFetchData<Row[]>(() => (query ? dynamic<Row>(query) : []), options);
}

/** How many rows a query has. */
export function useFetchDataDynamicSqlCount(query: DynamicSql, options?: LoadOptions) {
  const { dynamic } = useDynamicApi();
  return useFetchData(() => dynamic(query, EDynamicQueryType.Count), options);
}

/** The same for a query that is written as a document. */
export function useFetchDataDynamic<Row>(name: string, document?: DynamicQuery | null, options?: LoadOptions) {
  const { dynamic } = useDynamicApi();
  const query = useSameDocument(document);
  return useFetchData(() => dynamic<Row>(name, query), options);
}

export function useFetchDataDynamicCount(name: string, document?: DynamicQuery | null, options?: LoadOptions) {
  const { dynamic } = useDynamicApi();
  const query = useSameDocument(document);
  return useFetchData(() => dynamic(name, query, EDynamicQueryType.Count), options);
}

/** Runs queries from event handlers. */
export function useFetchDataDynamicCallback() {
  const { dynamic } = useDynamicApi();
  return <Row>(query: DynamicSql) => dynamic<Row>(query);
}

/** Screens write their document in place. By its text it stays the same from render to render, and so does `retry`. */
function useSameDocument(document?: DynamicQuery | null): DynamicQuery {
  const text = JSON.stringify(document ?? {});
  return useMemo(() => JSON.parse(text), [text]);
}
