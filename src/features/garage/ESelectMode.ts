/** Where the choice of a vehicle in the garage leads. */
export enum ESelectMode {
  /** Stays in the garage. */
  Manage = 'Manage',
  /** To the Wash tab. */
  Wash = 'Wash',
  /** To the screen that opened the garage, or on to the prepaid plan that waits for a vehicle. */
  GoBack = 'GoBack',
  /** To what staff can do for the vehicle's owner. Only in the attendant app. */
  AccountActions = 'AccountActions',
}
