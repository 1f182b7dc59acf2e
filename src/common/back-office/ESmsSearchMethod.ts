export enum ESmsSearchMethod {
  Exact = 'EXACT',
  Contains = 'CONTAINS',
}
