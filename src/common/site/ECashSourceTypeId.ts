export enum ECashSourceTypeId {
  Kiosk = 1,
  CashDrawer = 2,
  Safe = 3,
  Customer = 4,
  External = 5,
}

export enum ECashSourceTypeLabel {
  Kiosk = 'Kiosk',
  CashDrawer = 'Cash Drawer',
  Safe = 'Safe',
  Customer = 'Customer',
  External = 'External',
}
