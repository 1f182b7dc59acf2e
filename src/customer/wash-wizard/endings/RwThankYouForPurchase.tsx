import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useOnChange, useZudTheme } from '@/core';
import { useAccountData } from '@/customer/accounts/AccountDataContext';
import type { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import type { WashWizardParamList } from '@/customer/routes/WashWizardParamList';
import { useWashCompleteCustomerApp } from '@/customer/wash-wizard/codes/useWashCompleteCustomerApp';
import { useSelectWashWalletWashCustomerApp } from '@/customer/wash-wizard/useSelectWashWalletWashCustomerApp';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { WashDescription } from '@/features/wash-codes/display/WashDescription';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';
import { EkHeader, ZudButtonWide } from '@/ui';
import { LocationDetailsCard } from './LocationDetailsCard';
import { VehicleDetailsCard } from './VehicleDetailsCard';

/** After a wash that was bought away from the site. It can be redeemed there now, or wait in the wash wallet. */
export function RwThankYouForPurchase() {
  const { remoteWash, washType, addOns, services } =
    useRoute<RouteProp<WashWizardParamList, EWashWizardRouteNames.RwThankYouForPurchase>>().params;
  const { id, location_id, vehicle_id } = remoteWash;
  const { colors } = useZudTheme();
  const { top, bottom } = useSafeAreaInsets();
  const text = useConfigurableText();
  const { isChargePerVehicle } = useAccountData();
  const { selectWashWalletWash } = useSelectWashWalletWashCustomerApp(true);
  const { handleNavOnClose } = useWashCompleteCustomerApp();
  const { getWashWalletBalance } = useWashWalletContext();

  // The wash is in the wallet already, whichever way the customer leaves.
  useOnChange(getWashWalletBalance, []);

  return (
    <ScrollView
      testID={TEST_IDS.RwThankYouForPurchase_ScrollView_Ancestor}
      style={{ backgroundColor: colors.primaryBackground }}
      contentContainerStyle={{ paddingBottom: bottom + 16 }}
    >
      <EkHeader
        testID={TEST_IDS.RwThankYouForPurchase_EkDarkenedHeader}
        mainText={text(EConfigurableText.RemoteWashRedeemHeader, 'Thank you!', 'mayBeEmpty')}
        subText={text(EConfigurableText.RemoteWashRedeemBody)}
        style={{ paddingTop: top }}
      />
      <View style={{ alignSelf: 'center', width: '100%', maxWidth: 432, padding: 16, gap: 16 }}>
        <WashDescription
          testID={TEST_IDS.RwThankYouForPurchase_WashDescription}
          washTypeName={washType.display_name || washType.name}
          addOns={addOns ?? []}
          services={services}
        />
        {isChargePerVehicle && <VehicleDetailsCard vehicleId={vehicle_id} />}
        <LocationDetailsCard />
        <ZudButtonWide
          testID={TEST_IDS.RwThankYouForPurchase_WideButton_RedeemWash}
          colorType="primary"
          label={text(EConfigurableText.RemoteWashRedeemButton, 'Redeem Now')}
          onPress={() => selectWashWalletWash({ remoteWashId: id, locationId: location_id, vehicleId: vehicle_id })}
        />
        <ZudButtonWide
          testID={TEST_IDS.RwThankYouForPurchase_WideButton_SaveForLater}
          buttonType="outlined"
          colorType="primary"
          label={text(EConfigurableText.RemoteWashSaveForLaterButton, 'Save for Later')}
          onPress={() => handleNavOnClose()}
        />
        <NeedAssistanceComponent testID={TEST_IDS.RwThankYouForPurchase_NeedAssistanceComponent} />
      </View>
    </ScrollView>
  );
}
