/** How the total of a table's column comes about. */
export type ColumnTotal<Row> =
  | { totalMethod: 'sum' | 'average'; getData: (row: Row) => number | null | undefined }
  | { totalMethod: (rows: Row[]) => number; getData?: (row: Row) => number | null | undefined };

export function getColumnTotal<Row>({ totalMethod, getData }: ColumnTotal<Row>, rows: Row[]) {
  if (typeof totalMethod === 'function') {
    return totalMethod(rows);
  }
  const sum = rows.reduce((total, row) => total + (getData?.(row) || 0), 0);
  return totalMethod === 'sum' ? sum : sum / Math.max(rows.length, 1);
}
