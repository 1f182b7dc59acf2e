import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlatList } from 'react-native-gesture-handler';
import { ActivityIndicator, List } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EAccountType } from '@/common';
import { type Account, TEST_IDS, useZudTheme } from '@/core';
import { BottomSheetContext, Icon, ZudButton } from '@/ui';
import type { AccountOverview } from './AccountOverview';
import { useAccountNameReplacement } from './useAccountNameReplacement';
import { usePrimaryAccountHolderNameGlobal } from './usePrimaryAccountHolderNameGlobal';

export interface AccountPickerBottomSheetBaseProps {
  accounts?: AccountOverview[] | null;
  selectedAccount?: Account | null;
  selectAccount: (accountId: string) => unknown;
  /** Whether the vehicles of all accounts can be chosen too. */
  showViewAll?: boolean;
  /** Leaves out the accounts that others share with the user. */
  onlyShowEditable?: boolean;
  isViewAll?: boolean;
  setIsViewAll?: (isViewAll: boolean) => void;
}

/** The accounts to choose from. */
export function AccountPickerBottomSheetBase({
  onAdd,
  accounts,
  selectedAccount,
  selectAccount,
  showViewAll = true,
  onlyShowEditable = false,
  isViewAll = false,
  setIsViewAll,
}: AccountPickerBottomSheetBaseProps & { onAdd: () => void }) {
  const { colors } = useZudTheme();
  const { bottom } = useSafeAreaInsets();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const { accountReplacementSingular, lowerCasePlural } = useAccountNameReplacement();
  const getHolderName = usePrimaryAccountHolderNameGlobal(selectedAccount?.account_type__c === EAccountType.Employee);

  if (!accounts || !selectedAccount) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator accessibilityLabel="Loading" color={colors.primary} />
      </View>
    );
  }

  const all: Row = {
    key: 'AllOption',
    icon: 'eye-outline',
    title: 'View all',
    description: `View vehicles for all ${lowerCasePlural}`,
    isSelected: isViewAll,
  };
  const rows = accounts
    .filter(({ isPrimary }) => isPrimary || !onlyShowEditable)
    .map(
      ({ external_id__c, name, isPrimary, primaryAccountHolderName }): Row => ({
        key: external_id__c,
        accountId: external_id__c,
        icon: 'car-multiple',
        title: name ?? `My ${accountReplacementSingular}`,
        description: isPrimary ? '' : `Owner: ${getHolderName(primaryAccountHolderName)}`,
        isSelected: !isViewAll && external_id__c === selectedAccount.external_id__c,
      }),
    );

  const choose = ({ accountId }: Row) => {
    setIsViewAll?.(!accountId);
    if (accountId) selectAccount(accountId);
    closeBottomSheetModal();
  };

  return (
    <View testID={TEST_IDS.AccountPickerBottomSheet_AccountPickerBottomSheetBase}>
      {/* The sheet's own kind of list would stretch the sheet to its length. */}
      <FlatList
        testID={TEST_IDS.AccountPickerBottomSheetBase_FlatList}
        data={showViewAll ? [all, ...rows] : rows}
        style={styles.list}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <List.Item
            testID={TEST_IDS.AccountPickerBottomSheetBase_ListItem}
            accessibilityRole="radio"
            aria-checked={item.isSelected}
            title={item.title}
            titleStyle={{ color: colors.accentText }}
            description={item.description}
            descriptionStyle={{ color: colors.grayDark }}
            left={() => (
              <View style={styles.icon}>
                <Icon
                  testID={TEST_IDS.AccountPickerBottomSheetBase_ListIcon}
                  name={item.icon}
                  iconColor={colors.primary}
                />
              </View>
            )}
            onPress={() => choose(item)}
            style={{ backgroundColor: item.isSelected ? colors.offWhite : colors.white }}
          />
        )}
      />
      <View style={{ marginBottom: Math.min(Math.max(bottom, 10), 20) }}>
        <ZudButton
          testID={TEST_IDS.AccountPickerBottomSheetBase_EkButton}
          buttonType="text"
          colorType="primary"
          size="sm"
          label={`Add ${accountReplacementSingular}`}
          onPress={onAdd}
        />
      </View>
    </View>
  );
}

interface Row {
  key: string;
  /** Missing in the row for all accounts. */
  accountId?: string;
  icon: string;
  title: string;
  description: string;
  isSelected: boolean;
}

const styles = StyleSheet.create({
  loading: { height: 150, justifyContent: 'center' },
  list: { flexGrow: 0, maxHeight: 250 },
  icon: { justifyContent: 'center', paddingLeft: 16 },
});
