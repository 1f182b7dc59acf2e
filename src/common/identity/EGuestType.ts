/** Where someone without an account buys. */
export enum EGuestType {
  Attendant = 'ATTENDANT',
  Kiosk = 'KIOSK',
  ECommerce = 'E_COMMERCE',
}
