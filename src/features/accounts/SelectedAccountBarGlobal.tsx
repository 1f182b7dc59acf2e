import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkText, EkTouchablePrimary, Icon, useIsFocusedEffect } from '@/ui';
import { EditVehicleButton } from './EditVehicleButton';
import { useAccountNameReplacement } from './useAccountNameReplacement';
import { VehicleName, type VehicleNameProps } from './VehicleName';

export interface SelectedAccountBarGlobalProps extends Pick<VehicleNameProps, 'selectedVehicle'> {
  accountName?: string | null;
  openAccountPicker?: () => void;
  /** Whether the bar may say that the vehicles of all accounts are shown. */
  allowViewAll?: boolean;
  isViewAll?: boolean;
  showSelectedVehicle?: boolean;
  onSelectedVehicleClick?: () => void;
  loadingAccount?: boolean;
  loadingVehicle?: boolean;
  /** Called each time the screen of the bar comes to the front. */
  onFocus?: () => void;
  testID?: string;
}

/** Says at the top of a screen which account it is about, and opens the choice of another one. */
export function SelectedAccountBarGlobal({
  accountName,
  openAccountPicker,
  allowViewAll = false,
  isViewAll = false,
  showSelectedVehicle = false,
  selectedVehicle,
  onSelectedVehicleClick,
  loadingAccount = false,
  loadingVehicle = false,
  onFocus,
  testID = TEST_IDS.SelectedAccountBar_AppbarHeader,
}: SelectedAccountBarGlobalProps) {
  const { colors } = useZudTheme();
  const { accountReplacementSingular } = useAccountNameReplacement();
  useIsFocusedEffect(() => onFocus?.());

  const name = accountName ?? `My ${accountReplacementSingular}`;
  const spinner = (
    <ActivityIndicator
      testID={TEST_IDS.SelectedAccountBar_ActivityIndicator}
      accessibilityLabel="Loading"
      size="small"
      color={colors.primary}
      style={styles.spinner}
    />
  );

  return (
    <View testID={testID} style={[styles.bar, { backgroundColor: colors.white }]}>
      {loadingAccount ? (
        spinner
      ) : (
        <>
          <EkTouchablePrimary
            testID={TEST_IDS.SelectedAccountBar_MatButton}
            onPress={openAccountPicker}
            style={styles.account}
          >
            <View style={styles.row}>
              <EkText.Bold numberOfLines={1} ellipsizeMode="tail" size={16} style={styles.name}>
                {isViewAll && allowViewAll ? 'All Vehicles' : name}
              </EkText.Bold>
              <Icon
                testID={TEST_IDS.SelectedAccountBar_Icon_ChevronDown}
                name="chevron-down"
                iconColor={colors.primary}
              />
            </View>
          </EkTouchablePrimary>
          {showSelectedVehicle && (
            <View style={styles.vehicle}>
              {loadingVehicle ? (
                spinner
              ) : selectedVehicle && onSelectedVehicleClick ? (
                <EditVehicleButton
                  testID={TEST_IDS.SelectedAccountBar_EditVehicleButton}
                  selectedVehicle={selectedVehicle}
                  onSelectedVehicleClick={onSelectedVehicleClick}
                />
              ) : (
                <VehicleName selectedVehicle={selectedVehicle} />
              )}
            </View>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 8,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.2)',
  },
  spinner: { marginHorizontal: 8 },
  account: { flexShrink: 1, borderRadius: 4, padding: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
  vehicle: { flexShrink: 1, maxWidth: '50%' },
});
