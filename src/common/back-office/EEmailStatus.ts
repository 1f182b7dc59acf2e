export enum EEMailProvider {
  awsSes = 'AwsSes',
}

export enum EEmailStatus {
  Queued = 'QUEUED',
  Failed = 'FAILED',
  OptedOut = 'OPTED_OUT',
  Success = 'SUCCESS',
  TemplateDoesNotExist = 'TEMPLATE_DOES_NOT_EXIST',
  MailFromNotVerified = 'MAIL_FROM_NOT_VERIFIED',
  MessageRejected = 'MESSAGE_REJECTED',
  AccountSuspended = 'ACCOUNT_SUSPENDED',
  AccountThrottled = 'ACCOUNT_THROTTLED',
  AccountQuotaExceeded = 'ACCOUNT_QUOTA_EXCEEDED',
  InvalidSendPoolName = 'INVALID_SEND_POOL_NAME',
  InvalidParameter = 'INVALID_PARAMETER',
  TransientFailure = 'TRANSIENT_FAILURE',
}
