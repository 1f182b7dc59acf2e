/** What a named query answers: its rows, or how many there are. */
export enum EDynamicQueryType {
  Rows = 0,
  Count = 1,
}
