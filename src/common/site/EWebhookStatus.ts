export enum EWebhookStatus {
  Success = 'SUCCESS',
  Failed = 'FAILED',
}
