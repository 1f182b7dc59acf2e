import { Refusal } from '@sandbox/resources/Refusal';
import type { DynamicQuery, DynamicQueryColumn, DynamicQueryCondition, DynamicQueryJoin } from '@/common';

export type Row = { [column: string]: unknown };

/** Runs a query on rows that carry their joined rows inside, in a field named after the relation. */
export function runQuery(
  rows: Row[],
  { alias = 'root', columns, joins = [], condition, orderBys = [], limit }: DynamicQuery,
) {
  const found = rows
    .filter(row => !condition || getScopes(row, joins, alias).some(scope => fulfils({ rows, scope, alias }, condition)))
    .flatMap(row => joinRows(row, joins, { rows, scope: { [alias]: row }, alias }));

  for (const { column, direction } of [...orderBys].reverse()) {
    const sign = direction === 'ASC' ? 1 : -1;
    found.sort((a, b) => sign * compare(read(a, column), read(b, column)));
  }
  return found.slice(0, limit).map(row => select(row, columns, joins));
}

/** An outer join finds nothing for some rows: then the alias stands for null. */
type Scope = Record<string, Row | null>;

type Context = {
  /** The whole table, for conditions that ask it anew. */
  rows: Row[];
  /** The row that each alias stands for. */
  scope: Scope;
  /** The row whose columns need no alias. */
  alias: string;
  /** Inside a join a column without an alias could be that of any table. */
  isJoin?: boolean;
};

/** What a query's own condition can speak of: the row with each of those that it is joined to. */
function getScopes(row: Row | null, joins: DynamicQueryJoin[], alias: string): Scope[] {
  let scopes: Scope[] = [{ [alias]: row }];
  for (const join of joins) {
    const related = [row && read(row, join.relation)].flat().filter(isRow);
    const joined = (related.length ? related : [null]).flatMap(found =>
      getScopes(found, join.joins ?? [], join.alias ?? `${alias}_${join.relation}`),
    );
    scopes = scopes.flatMap(scope => joined.map(other => ({ ...scope, ...other })));
  }
  return scopes;
}

/** The row with its joined rows narrowed down, or none where an inner join finds nothing. */
function joinRows(row: Row, joins: DynamicQueryJoin[], context: Context): Row[] {
  const joined = { ...row };
  for (const join of joins) {
    const related = findRelated(row, join, context);
    if (join.type === 'INNER' && !related.length) return [];
    const values = related.map(({ row: found }) => select(found, join.columns, join.joins));
    joined[join.relation] = Array.isArray(row[join.relation]) ? values : (values[0] ?? null);
  }
  return [joined];
}

function findRelated(row: Row, join: DynamicQueryJoin, context: Context) {
  const alias = join.alias ?? `${context.alias}_${join.relation}`;
  return [read(row, join.relation)]
    .flat()
    .filter(isRow)
    .map(related => ({ row: related, context: { ...context, alias, scope: { ...context.scope, [alias]: related } } }))
    .filter(candidate => !join.condition || fulfils({ ...candidate.context, isJoin: true }, join.condition))
    .flatMap(candidate =>
      joinRows(candidate.row, join.joins ?? [], candidate.context).map(found => ({ ...candidate, row: found })),
    );
}

function fulfils(context: Context, condition: DynamicQueryCondition): boolean {
  if ('query' in condition) return exists(context, condition.query);
  if ('conditions' in condition) {
    const test = (part: DynamicQueryCondition) => fulfils(context, part);
    return condition.operator === 'AND' ? condition.conditions.every(test) : condition.conditions.some(test);
  }

  const { left, operator, right } = condition;
  const value = (left.transforms ?? []).reduce<unknown>(
    (text, transform) => TRANSFORMS[transform](String(text ?? '')),
    readColumn(context, left),
  );
  return OPERATORS[operator](value, isColumn(right) ? readColumn(context, right) : right);
}

/** Whether the table has some row that fulfils an inner query, which may speak of the outer rows too. */
function exists(outer: Context, { alias = 'root', joins = [], condition }: DynamicQuery) {
  return outer.rows.some(row => {
    const context = { ...outer, alias, scope: { ...outer.scope, [alias]: row } };
    return (!condition || fulfils(context, condition)) && joinRows(row, joins, context).length > 0;
  });
}

const TRANSFORMS = {
  LOWERCASE: (text: string) => text.toLowerCase(),
  STRIP_NON_NUMERIC: (text: string) => text.replace(/\D/g, ''),
};

const OPERATORS: Record<'EQ' | 'NE' | 'GT' | 'LTE' | 'IN' | 'LIKE', (left: unknown, right: unknown) => boolean> = {
  EQ: isSame,
  NE: (left, right) => !isSame(left, right),
  GT: (left, right) => compare(left, right) > 0,
  LTE: (left, right) => compare(left, right) <= 0,
  IN: (left, right) => Array.isArray(right) && right.includes(left),
  LIKE: (left, right) => {
    const pattern = String(right)
      .replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
      .replace(/%/g, '.*');
    return new RegExp(`^${pattern}$`, 'is').test(String(left ?? ''));
  },
};

/** As in the platform's tables, an id is the same as a number and as its text. */
function isSame(left: unknown, right: unknown) {
  return typeof left === 'number' || typeof right === 'number' ? String(left) === String(right) : left === right;
}

function readColumn({ scope, alias, isJoin }: Context, { column, alias: named }: DynamicQueryColumn) {
  if (isJoin && !named) throw new Refusal('BAD_REQUEST', `Ambiguous column "${column}"`);
  const wanted = named ?? alias;
  const row = scope[wanted];
  if (row === undefined) throw new Refusal('BAD_REQUEST', `Unknown alias "${wanted}"`);
  return row && read(row, column);
}

function read(row: Row, column: string) {
  if (!(column in row)) throw new Refusal('BAD_REQUEST', `Unknown column "${column}"`);
  return row[column];
}

function select(row: Row, columns: string[] | undefined, joins: DynamicQueryJoin[] = []): Row {
  if (!columns) return row;
  const names = [...columns, ...joins.map(({ relation }) => relation)];
  return Object.fromEntries(names.map(name => [name, read(row, name)]));
}

function compare(left: unknown, right: unknown) {
  if (typeof left === 'number' && typeof right === 'number') return left - right;
  return String(left ?? '').localeCompare(String(right ?? ''));
}

function isRow(value: unknown): value is Row {
  return typeof value === 'object' && value !== null;
}

function isColumn(value: unknown): value is DynamicQueryColumn {
  return isRow(value) && !Array.isArray(value) && 'column' in value;
}
