/** The document of a named query: a read of one relation with its joined relations. Without `columns` all of them come back. */
export type DynamicQuery = {
  /** "root" when none is given. */
  alias?: string;
  columns?: string[];
  joins?: DynamicQueryJoin[];
  condition?: DynamicQueryCondition;
  /** The most significant first. */
  orderBys?: DynamicQueryOrder[];
  limit?: number;
};

/** The joined rows come back in a field named after the relation, whatever the alias. */
export type DynamicQueryJoin = {
  relation: string;
  /** "INNER" drops the rows that have nothing to join. */
  type?: 'INNER' | 'LEFT';
  /** When none is given: the parent's alias, "_" and the relation, as in "users_contact_contactPhoneNumbers". */
  alias?: string;
  columns?: string[];
  condition?: DynamicQueryCondition;
  joins?: DynamicQueryJoin[];
};

export type DynamicQueryCondition =
  | {
      left: DynamicQueryColumn & { transforms?: ('LOWERCASE' | 'STRIP_NON_NUMERIC')[] };
      operator: 'EQ' | 'NE' | 'GT' | 'LTE' | 'IN' | 'LIKE';
      right: DynamicQueryValue | readonly DynamicQueryValue[] | DynamicQueryColumn;
    }
  | { operator: 'AND' | 'OR'; conditions: DynamicQueryCondition[] }
  | { query: DynamicQuery };

export type DynamicQueryOrder = { column: string; alias?: string; direction: 'ASC' | 'DESC' };

export type DynamicQueryColumn = { column: string; alias?: string };

export type DynamicQueryValue = string | number | boolean | null;
