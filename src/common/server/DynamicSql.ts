import type {
  DynamicQuery,
  DynamicQueryCondition,
  DynamicQueryJoin,
  DynamicQueryOrder,
  DynamicQueryValue,
} from './DynamicQuery';

/** What can be said of the queried relation and of each joined one. Conditions are made by the table whose columns they test. */
abstract class QueryTable {
  // Replaced and never changed in place, so that a copy of the reference is a snapshot.
  protected parts: TableParts = {};

  setAlias(alias: string): this {
    return this.set({ alias });
  }

  setColumns(columns: string[]): this {
    return this.set({ columns });
  }

  /** All added conditions must hold. */
  addCondition(condition: DynamicQueryCondition): this {
    return this.set({ conditions: [...(this.parts.conditions ?? []), condition] });
  }

  addJoin(relation: string, configure?: (join: JoinedTable) => unknown): this {
    const join = new JoinedTable();
    configure?.(join);
    return this.set({ joins: [...(this.parts.joins ?? []), { relation, parts: join.parts }] });
  }

  /** With `null`: the column holds no value. */
  eq(column: string, value: DynamicQueryValue) {
    return compare(column, 'EQ', value);
  }

  in(column: string, values: readonly DynamicQueryValue[]) {
    return compare(column, 'IN', values);
  }

  gt(column: string, value: DynamicQueryValue) {
    return compare(column, 'GT', value);
  }

  lte(column: string, value: DynamicQueryValue) {
    return compare(column, 'LTE', value);
  }

  and(conditions: DynamicQueryCondition[]): DynamicQueryCondition {
    return { operator: 'AND', conditions };
  }

  or(conditions: DynamicQueryCondition[]): DynamicQueryCondition {
    return { operator: 'OR', conditions };
  }

  protected set(parts: TableParts): this {
    this.parts = { ...this.parts, ...parts };
    return this;
  }
}

class JoinedTable extends QueryTable {
  setType(type: 'INNER' | 'LEFT'): this {
    return this.set({ type });
  }
}

/**
 * Builds a named query of the server's generic read:
 * `new DynamicSql('kiosks', kiosks => kiosks.addJoin('lane').addCondition(kiosks.eq('is_deleted', false)))`.
 */
export class DynamicSql extends QueryTable {
  constructor(
    private readonly name: string,
    private readonly configure?: (query: DynamicSql) => unknown,
  ) {
    super();
  }

  getName(): string {
    return this.name;
  }

  /** Configures the query afresh each time, so that one that compares with the present time can be kept and run again. */
  buildQuery(): DynamicQuery {
    const query = new DynamicSql(this.name);
    query.parts = this.parts;
    this.configure?.(query);
    return write(query.parts, query.parts.alias ?? 'root');
  }

  setLimit(limit: number): this {
    return this.set({ limit });
  }

  setOrderBys(orderBys: DynamicQueryOrder[]): this {
    return this.set({ orderBys: orderBys.length ? orderBys : undefined });
  }

  /** Orders by a column, ascending, within the order set so far. */
  orderBy(column: string): this {
    return this.set({ orderBys: [...(this.parts.orderBys ?? []), { column, direction: 'ASC' }] });
  }
}

type TableParts = Omit<DynamicQuery, 'condition' | 'joins'> &
  Pick<DynamicQueryJoin, 'type'> & {
    conditions?: DynamicQueryCondition[];
    joins?: { relation: string; parts: TableParts }[];
  };

/** The aliases are known only now: a table's own may have been set last. */
function write({ conditions, joins, ...rest }: TableParts, alias: string) {
  const all: DynamicQueryCondition | undefined =
    conditions && conditions.length > 1 ? { operator: 'AND', conditions } : conditions?.[0];
  return {
    ...rest,
    ...(joins && { joins: joins.map(join => writeJoin(join, alias)) }),
    ...(all && { condition: all }),
  };
}

function writeJoin({ relation, parts }: { relation: string; parts: TableParts }, parent: string): DynamicQueryJoin {
  const alias = parts.alias ?? `${parent}_${relation}`;
  const { condition, ...join } = write(parts, alias);
  return { relation, type: 'LEFT', ...join, ...(condition && { condition: nameTable(condition, alias) }) };
}

/** Other tables of the query may have a column of the same name. */
function nameTable(condition: DynamicQueryCondition, alias: string): DynamicQueryCondition {
  if ('query' in condition) return condition;
  if ('left' in condition) return { ...condition, left: { alias, ...condition.left } };
  return { ...condition, conditions: condition.conditions.map(part => nameTable(part, alias)) };
}

function compare(
  column: string,
  operator: 'EQ' | 'IN' | 'GT' | 'LTE',
  right: DynamicQueryValue | readonly DynamicQueryValue[],
): DynamicQueryCondition {
  // JSON would leave the value out, and the server might then answer other customers' rows.
  if (right === undefined) throw new Error(`No value to compare the column "${column}" with`);
  return { left: { column }, operator, right };
}
