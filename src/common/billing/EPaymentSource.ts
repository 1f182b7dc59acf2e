export enum EPaymentSource {
  User = 'User',
  Attendant = 'Attendant',
  Kiosk = 'Kiosk',
}
