/** How the change of an account ended. Not every change knows all of them. */
export enum EResponseStatus {
  Success = 'Success',
  Error = 'Error',
  Paid = 'Paid',
  Warning = 'Warning',
  Canceled = 'Canceled',
}
