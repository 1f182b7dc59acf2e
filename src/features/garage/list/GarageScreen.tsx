import { type ReactElement, type ReactNode, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useZudTheme } from '@/core';
import { _VEHICLE_DETAILS_HEIGHT } from '@/features/garage/card/VehicleDetails';
import { useGarageContext } from '@/features/garage/GarageContext';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import { EkRefreshControl, EkText, useIsUnFocusedEffect, withForm, ZudTabletSpacingContainer, ZudText } from '@/ui';
import { GarageSearchHeader } from './GarageSearchHeader';
import { useSearchHeader } from './useSearchHeader';
import { useShownVehicles } from './useShownVehicles';
import { useVehicleSearch } from './useVehicleSearch';

export interface GarageScreenProps {
  renderVehicleDetails: (vehicle: GarageVehicle, isSelected: boolean) => ReactElement;
  vehicleFilter?: (vehicle: GarageVehicle) => boolean;
  hideGuestVehicle?: boolean;
  renderAccountBar?: () => ReactNode;
  /** For a pull. */
  refreshGarage?: () => unknown;
  /** Whether the caller is loading whatever the garage belongs to. */
  loadingExternal?: boolean;
  /** A prepaid plan waits for a vehicle without a plan of its own. */
  isPrepaidRedemption?: boolean;
}

/** The vehicles of a garage, to scroll and to search. */
export const GarageScreen = withForm(
  {},
  ({ renderVehicleDetails, renderAccountBar, refreshGarage, isPrepaidRedemption, ...options }: GarageScreenProps) => {
    const { colors } = useZudTheme();
    const { showSearch, selectedVehicle } = useGarageContext();
    const { isSearchShown, closeHeader, onScroll } = useSearchHeader();
    const { search, clearSearch } = useVehicleSearch();
    const { vehicles, isLoading, showMore } = useShownVehicles(options);
    const list = useRef<FlatList<GarageVehicle>>(null);
    const selectedId = selectedVehicle?.id ?? null;

    // Whoever comes back finds the selected vehicle in view.
    useIsUnFocusedEffect(() => {
      if (vehicles.length < LONG_LIST) return;
      const index = vehicles.findIndex(({ id }) => id === selectedId);
      list.current?.scrollToIndex({ index: Math.max(index, 0), animated: true });
    }, [vehicles.length, selectedId]);

    return (
      <View testID={TEST_IDS.Garage_View_FormAncestor} style={{ flex: 1, backgroundColor: colors.surface }}>
        {renderAccountBar && (
          <View testID={TEST_IDS.GarageSelectVehicle_View_SelectedAccountBarContainer} style={styles.accountBar}>
            {renderAccountBar()}
          </View>
        )}
        {showSearch && isSearchShown && (
          <GarageSearchHeader
            search={search}
            close={() => {
              clearSearch();
              closeHeader();
            }}
          />
        )}
        {vehicles.length || isLoading ? (
          <FlatList
            // A list that begins empty may miss its end, and then no further vehicles come.
            key={vehicles.length ? 'vehicles' : 'none yet'}
            ref={list}
            testID={TEST_IDS.Garage_FlatList}
            data={vehicles}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => renderVehicleDetails(item, item.id === selectedId)}
            getItemLayout={(_, index) => ({
              length: _VEHICLE_DETAILS_HEIGHT,
              offset: _VEHICLE_DETAILS_HEIGHT * index,
              index,
            })}
            initialNumToRender={BATCH}
            maxToRenderPerBatch={BATCH}
            windowSize={7}
            // The next vehicles are there before one has come to the end.
            onEndReachedThreshold={3}
            onEndReached={showMore}
            onScroll={onScroll}
            scrollEventThrottle={16}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode="none"
            refreshControl={<EkRefreshControl refreshing={false} onRefresh={refreshGarage} />}
            ListFooterComponent={isLoading ? LoadingVehicles : null}
            contentContainerStyle={styles.list}
          />
        ) : (
          isPrepaidRedemption && <NoEligibleVehicles />
        )}
      </View>
    );
  },
);

function LoadingVehicles() {
  return (
    <View testID={TEST_IDS.Garage_View_Loader} style={styles.loading}>
      <ActivityIndicator testID={TEST_IDS.Garage_ActivityIndicator} accessibilityLabel="Loading" size={40} />
      <EkText testID={TEST_IDS.Garage_EkText_LoadingVehicles} size={14}>
        Loading Vehicles...
      </EkText>
    </View>
  );
}

function NoEligibleVehicles() {
  const text = useConfigurableText();
  return (
    <ZudTabletSpacingContainer padding={4}>
      <ZudText.BodyMd align="left" color="black">
        {text(EConfigurableText.PrepaidPlanActivationNoVehiclesEligible, NO_ELIGIBLE_VEHICLES)}
      </ZudText.BodyMd>
    </ZudTabletSpacingContainer>
  );
}

const BATCH = 5;
const LONG_LIST = 7;

const NO_ELIGIBLE_VEHICLES =
  'The plan can only be activated on a vehicle without an active plan.  There are no eligible vehicles in this garage for which the plan can be activated.  Please add a new vehicle or select another garage to find a vehicle without an active plan.';

const styles = StyleSheet.create({
  accountBar: { zIndex: 1 },
  // The last vehicle can be scrolled clear of the button that floats above the list.
  list: { paddingBottom: 80 },
  loading: { height: _VEHICLE_DETAILS_HEIGHT, alignItems: 'center', justifyContent: 'center', gap: 10 },
});
