export enum EStoredWashTransactionType {
  Received = 'Received',
  Used = 'Used',
  Voided = 'Voided',
  Reserved = 'Reserved',
}
