/** The routes of the stack with the user's settings. */
export enum EUserSettingsScreens {
  Initial = 'Initial',
  PaymentHistory = 'PaymentHistory',
  ManageMembership = 'ManageMembership',
  PersonalInfo = 'PersonalInfo',
  ManagePaymentMethods = 'ManagePaymentMethods',
  LinkedAccounts = 'LinkedAccounts',
  Garage = 'Garage',
  EditVehicle = 'Edit Vehicle',
  ManageAppPermissions = 'ManageAppPermissions',
  UpdatePassword = 'UpdatePassword',
  NotificationPreferences = 'NotificationPreferences',
}
