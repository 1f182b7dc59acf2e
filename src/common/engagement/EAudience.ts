/** Who a deal is for. */
export enum EAudience {
  Members = 'Member',
  Users = 'User',
  All = '',
}
