export enum EHomeScreenButtonAction {
  Page = 'page',
  ExternalWebpage = 'externalWebPage',
}

/** Who sees a button of the home screen. */
export enum EHomeScreenButtonFilter {
  Member = 'Member',
  NonMember = 'Non Member',
  LocationService = 'Location Service',
}
