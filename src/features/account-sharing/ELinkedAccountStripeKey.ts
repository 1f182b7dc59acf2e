/** How the metadata of a price marks it as one for linked users. */
export enum ELinkedAccountStripeKey {
  linkedAccountMetadataKey = 'AddOnType',
  firstAccount = 'FirstAccount',
  additionalAccounts = 'AdditionalAccounts',
}
