export enum EChangeEmailResponseType {
  InvalidCode = 'Invalid Code',
  Success = 'Success',
  Duplicate = 'Duplicate',
  Error = 'Error',
}
