/** What somebody at the lane is taken down for. */
export enum EQuickSignUpType {
  /** A single wash. */
  Contact = 'contact',
  /** A plan. */
  Member = 'member',
}
