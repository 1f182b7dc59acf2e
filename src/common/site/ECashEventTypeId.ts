export enum ECashEventTypeId {
  ReconciliationOpen = 1,
  ReconciliationClose = 2,
  ReconciliationAdjustment = 3,
  Sale = 4,
  Refund = 5,
  PettyCash = 6,
  InternalTransfer = 7,
  BankTransfer = 8,
  MakeChange = 9,
  CashDrawerOpen = 10,
}

export enum ECashEventTypeLabel {
  ReconciliationOpen = 'Reconciliation Open',
  ReconciliationClose = 'Reconciliation Close',
  ReconciliationAdjustment = 'Reconciliation Adjustment',
  Sale = 'Sale',
  Refund = 'Refund',
  PettyCash = 'Petty Cash',
  InternalTransfer = 'Internal Transfer',
  BankTransfer = 'Bank Transfer',
  MakeChange = 'Make Change',
  CashDrawerOpen = 'Cash Drawer Open',
}
