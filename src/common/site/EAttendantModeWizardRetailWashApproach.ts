/** Whether an attendant may sell a single wash at the lane, and to whom. */
export enum EAttendantModeWizardRetailWashApproach {
  NoRetail = 'NO_RETAIL',
  GuestOnly = 'GUEST_ONLY',
  AccountCreationOnly = 'ACCOUNT_CREATION_ONLY',
  GuestAndAccountCreation = 'GUEST_AND_ACCOUNT_CREATION',
}
