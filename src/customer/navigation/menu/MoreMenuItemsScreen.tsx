import { useZudTheme } from '@/core';
import { mapDeprecatedIconName } from '@/customer/menu/mapDeprecatedIconName';
import { OptionsList } from '@/ui';
import { MenuHelper } from './MenuHelper';
import { useListedMenuOptions } from './useListedMenuOptions';
import { useOnMoreMenuPress } from './useOnMoreMenuPress';

export function MoreMenuItemsScreen() {
  const { colors } = useZudTheme();
  const { getOnPress } = useOnMoreMenuPress();
  const options = useListedMenuOptions();

  return (
    <OptionsList
      scroll
      options={options.map(option => ({
        label: option.display_name__c ?? '',
        iconLeft: option.icon__c ? mapDeprecatedIconName(option.icon__c) : MenuHelper.getDefaultIcon(option.name),
        iconRight: null,
        action: getOnPress(option),
      }))}
      pressableStyle={{ backgroundColor: colors.surface }}
      labelStyle={{ fontWeight: 'normal' }}
    />
  );
}
