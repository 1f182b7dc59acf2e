/** An id that no row has. Their number won't do: rows are deleted too. */
export function nextId(rows: { id: number }[]) {
  return Math.max(0, ...rows.map(({ id }) => id)) + 1;
}
