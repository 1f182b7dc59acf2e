export enum EMessageTopic {
  Marketing = 'MARKETING',
  Account = 'ACCOUNT',
  Other = 'OTHER',
}

/** The channel of a message. */
export enum EMessageType {
  SMS = 'SMS',
  MMS = 'MMS',
  PushNotification = 'Push Notification',
  MobileApp = 'Mobile App',
}

/** What became of a message to a user. */
export enum EMobileUserMessageEventType {
  Delivered = 1,
  Read = 2,
}

/** Where the bar code stands in a picture message. */
export enum EBarcodeMMSPosition {
  TOP = 'TOP',
  BOTTOM = 'BOTTOM',
}
