/** How a site's point-of-sale integration treats vehicles. The server knows more ways; the app asks only for this one. */
export enum EIntegrationStrategy {
  ManuallyHandledInPos = 'ManuallyHandledInPos',
}
