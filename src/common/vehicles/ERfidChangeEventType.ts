export enum ERfidChangeEventType {
  ADDED = 1,
  UPDATED = 2,
  REMOVED = 3,
}

export enum ERfidChangeEventTypeLabel {
  ADDED = 'Added RFID',
  UPDATED = 'Updated RFID',
  REMOVED = 'Removed RFID',
}
