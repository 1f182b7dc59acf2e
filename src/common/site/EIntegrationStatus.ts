export enum EIntegrationStatus {
  None = 'NONE',
  Critical = 'CRITICAL',
  Valid = 'VALID',
}
