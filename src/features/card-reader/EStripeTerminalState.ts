export enum EStripeTerminalState {
  InstallingUpdate = 0,
  /** The connected reader has told of one. */
  UpdateAvailable = 1,
  FirmwareUpdateError = 2,
  Connected = 3,
  /** The reader was lost and is being looked for. */
  Reconnecting = 4,
  Disconnected = 5,
}
