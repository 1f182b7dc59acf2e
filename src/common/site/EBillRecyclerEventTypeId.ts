export enum EBillRecyclerEventTypeId {
  CashboxRemoved = 1,
  CashboxReplaced = 2,
  EmptyBillRecyclersToCashbox = 3,
  ReplenishRecyclers = 4,
  CollectAllCash = 5,
  CollectCashboxAll = 6,
  CollectCashboxPartial = 7,
}

export enum EBillRecyclerEventTypeLabel {
  CashboxRemoved = 'Cashbox Removed',
  CashboxReplaced = 'Cashbox Replaced',
  EmptyBillRecyclersToCashbox = 'Empty Bill Recyclers to Cashbox',
  ReplenishRecyclers = 'Replenish Recyclers',
  CollectAllCash = 'Collect All Cash',
  CollectCashboxAll = 'Collect Cashbox All',
  CollectCashboxPartial = 'Collect Cashbox Partial',
}
