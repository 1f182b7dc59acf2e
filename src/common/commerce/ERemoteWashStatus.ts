/** The state of a wash that was bought away from the site, to be redeemed there later. */
export enum ERemoteWashStatus {
  DRAFT = 'DRAFT',
  UNREDEEMED = 'UNREDEEMED',
  REDEMEED = 'REDEEMED',
  REVOKED = 'REVOKED',
  VOID = 'VOID',
  EXPIRED = 'EXPIRED',
}
