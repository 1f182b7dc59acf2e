import { type DynamicQuery, type DynamicSql, EEndpointType } from '@/common';
import { EDynamicQueryType } from './EDynamicQueryType';
import { useApi } from './useApi';

/** Runs a named query, written with a `DynamicSql` or as a document. */
type RunDynamicQuery = {
  <Row>(query: DynamicSql, type?: EDynamicQueryType.Rows): Promise<Row[]>;
  (query: DynamicSql, type: EDynamicQueryType.Count): Promise<number>;
  <Row>(name: string, document: DynamicQuery, type?: EDynamicQueryType.Rows): Promise<Row[]>;
  (name: string, document: DynamicQuery, type: EDynamicQueryType.Count): Promise<number>;
};

export function useDynamicApi() {
  const { post } = useApi(EEndpointType.Anonymous, 'dynamic/query');

  const run = (name: string, document: DynamicQuery, type = EDynamicQueryType.Rows) =>
    post(name, { ...document, count: type === EDynamicQueryType.Count });

  const dynamic = ((...query: [DynamicSql, EDynamicQueryType?] | [string, DynamicQuery, EDynamicQueryType?]) =>
    isNamed(query) ? run(...query) : run(query[0].getName(), query[0].buildQuery(), query[1])) as RunDynamicQuery;

  return { dynamic };
}

function isNamed(
  query: [DynamicSql, EDynamicQueryType?] | [string, DynamicQuery, EDynamicQueryType?],
): query is [string, DynamicQuery, EDynamicQueryType?] {
  return typeof query[0] === 'string';
}
