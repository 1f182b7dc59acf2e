export enum ETextMessageStatusIds {
  InvalidPhoneNumber = 1,
  DuplicatePhoneNumber = 2,
  WaitingToQueue = 3,
  FailedToQueue = 4,
  Queued = 5,
  Failed = 6,
  Succeeded = 7,
  Expired = 8,
  OptedOut = 9,
  NoPhoneNumber = 10,
  NoTwilioClient = 11,
  NoTwilioMessage = 12,
}

export enum ETextMessageStatusKey {
  InvalidPhoneNumber = 'INVALID_PHONE_NUMBER',
  DuplicatePhoneNumber = 'DUPLICATE_PHONE_NUMBER',
  WaitingtoQueue = 'WAITING_TO_QUEUE',
  FailedToQueue = 'FAILED_TO_QUEUE',
  Queued = 'QUEUED',
  Failed = 'FAILED',
  Succeeded = 'SUCCEEDED',
  Expired = 'EXPIRED',
  OptedOut = 'OPTED_OUT',
  NoPhoneNumber = 'NO_PHONE_NUMBER',
  NoTwilioClient = 'NO_TWILIO_CLIENT',
  NoTwilioMessage = 'NO_TWILIO_MESSAGE',
}
