/** How far the search for a membership at a site has come. */
export enum EAccountSearchStatusView {
  AccountNotFound = 0,
  NotifySupportCustomerDetails = 1,
  SearchingForAccount = 2,
  MessageSent = 3,
}
