/** The name of a font family, or with `mapped` the family that ships in place of a missing weight. */
export function getFontFamily(name: string, mapped = false): string {
  return (mapped && SHIPPED_FAMILIES[name]) || name;
}

const SHIPPED_FAMILIES: Partial<Record<string, string>> = {
  'RobotoCondensed-Medium': 'RobotoCondensed-Regular',
  'Creepster-Medium': 'Creepster-Regular',
  'Creepster-Bold': 'Creepster-Regular',
  'Creepster-Light': 'Creepster-Regular',
  'Lato-Medium': 'Lato-Regular',
  'LiberationSans-Medium': 'LiberationSans',
  'LiberationSans-Light': 'LiberationSans',
  'LiberationSans-Regular': 'LiberationSans',
  'NunitoSans-Medium': 'NunitoSans-SemiBold',
  'OpenSans-Medium': 'OpenSans-SemiBold',
  'SourceSans-Medium': 'SourceSans-SemiBold',
  'Titillium-Medium': 'TitilliumWeb-SemiBold',
  'Titillium-Bold': 'TitilliumWeb-Bold',
  'Titillium-Light': 'TitilliumWeb-Light',
  'Titillium-Regular': 'TitilliumWeb-Regular',
  'SpaceMono-Medium': 'SpaceMono-Regular',
  'SpaceMono-Bold': 'SpaceMono-Regular',
  'SpaceMono-Light': 'SpaceMono-Regular',
};
