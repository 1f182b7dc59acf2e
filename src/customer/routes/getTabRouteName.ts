/** Tabs are reached by the name of their menu option, all but one. */
export function getTabRouteName(optionName: string) {
  return optionName === 'LocationsBottom' ? 'Locations' : optionName;
}
