import { StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useBrandingContext, useConfigurableText, useOnChange } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import { useUserContext } from '@/customer/user/UserContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { LocationsScrollableListWrapper } from '@/features/locations/LocationsScrollableListWrapper';
import { EkRefreshControl, EkTitle, usePullToRefresh } from '@/ui';
import { CustomerQrCode } from './CustomerQrCode';
import { HomeDeals } from './deals/HomeDeals';
import { EkTrialModal } from './EkTrialModal';
import { HomeHeader } from './HomeHeader';
import { HomeLoyalty } from './loyalty/HomeLoyalty';
import { UserLimitModalCustomerApp } from './UserLimitModalCustomerApp';
import { useGoToInitialWashScreen } from './useGoToInitialWashScreen';
import { useOpenSite } from './useOpenSite';

/** What a customer sees first: the way to a wash or a plan, what is on offer, and the sites nearby. */
export function HomeScreen() {
  const { info } = useBrandingContext();
  const openSite = useOpenSite();
  const pull = usePullToRefresh();
  useWashAtFirstLogin();

  return (
    <View style={styles.screen}>
      <LocationsScrollableListWrapper
        take={NEAREST_SITES}
        onLocationPress={openSite}
        refreshControl={<EkRefreshControl testID={TEST_IDS.HomeScreen_EkRefreshControl} {...pull} />}
        listHeaderComponent={<AboveSites isRefreshing={pull.refreshing} />}
      />
      {info?.show_floating_qr_code_button_in_mobile_app && <CustomerQrCode />}
    </View>
  );
}

const NEAREST_SITES = 10;

function AboveSites({ isRefreshing }: { isRefreshing: boolean }) {
  const text = useConfigurableText();
  const { info } = useBrandingContext();
  const { isPrimaryAccountHolder } = useAccountData();
  const sitesTitle = text(EConfigurableText.LocationListTitle);

  return (
    <>
      <EkTrialModal />
      {isPrimaryAccountHolder && info?.use_dynamic_shared_account_limit && <UserLimitModalCustomerApp />}
      <HomeHeader />
      <View testID={TEST_IDS.HomeScreen_View_LocDealsContainer} style={styles.band}>
        <HomeDeals isRefreshing={isRefreshing} />
        <HomeLoyalty />
        {sitesTitle !== '' && (
          <EkTitle testID={TEST_IDS.HomeScreen_EkTitleListTitle} accessibilityRole="header" style={styles.sitesTitle}>
            {sitesTitle}
          </EkTitle>
        )}
      </View>
    </>
  );
}

/** Who has just signed up and taken a plan wants to wash. */
function useWashAtFirstLogin() {
  const { firstLogin } = useUserContext();
  const { isPrimaryAccountHolder, isChargePerVehicleMulti } = useAccountData();
  const { selectedVehicle } = useGarageContext();
  const goToWash = useGoToInitialWashScreen();

  useOnChange(() => {
    const hasPlan = Boolean(selectedVehicle?.accountVehicle.subscription);
    if (firstLogin && isPrimaryAccountHolder && isChargePerVehicleMulti && hasPlan) goToWash();
  }, []);
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  band: { marginTop: -85, gap: 24 },
  sitesTitle: { textAlign: 'center' },
});
