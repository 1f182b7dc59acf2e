export enum ESMSViewModes {
  ConfirmCode = 'ConfirmCode',
  SendCode = 'SendCode',
}
