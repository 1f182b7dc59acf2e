/** The routes of the stack with the sites. */
export type LocationsParamList = {
  /** A press on a site leads there in the device's maps application. */
  Initial: { openInMapsAppOnSelect?: boolean } | undefined;
  LocationDetails: { locationName?: string; locationId: string };
};
