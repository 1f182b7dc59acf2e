/** Where adding a vehicle leads. */
export enum EOnCompleteMode {
  PlanSignup = 'PlanSignup',
  GoBack = 'GoBack',
}
