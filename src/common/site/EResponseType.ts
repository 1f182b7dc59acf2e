/** What the server answers to a wash checkout (`type`). */
export enum EResponseType {
  NoCodes = 'no codes available',
  Code = 'code',
  PaymentRequired = 'payment required',
  RemoteWashSuccess = 'remote wash success',
  MemberWashAlreadyUsedResponse = 'member wash already used',
  WashTypeNotAvailableAtLocation = 'wash type not available at location',
  CodeExpired = 'code expired',
  CodeNotRedeemed = 'code not redeemed',
  FleetPaymentFailed = 'fleet payment failed',
}
