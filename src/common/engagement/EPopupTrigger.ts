/** The moments at which the server is asked for a popup. */
export enum EPopupTrigger {
  Login = 'Login',
  CarWashComplete = 'Car Wash Complete',
  FriendReferred = 'Friend Referred',
  AddLinkedAccount = 'Add Linked Account',
  ScreenLoad = 'Screen Load',
  AttendantModeAddUser = 'Attendant Mode - Add User',
  PosMigrationStart = 'POS Migration Start',
  SubscriptionCancelled = 'Subscription Cancelled',
}
