import { ScrollView, StyleSheet, View } from 'react-native';
import { TEST_IDS } from '@/core';
import type { createAccountApproachExecutor } from '@/features/accounts/createAccountApproachExecutor';
import { useManageVehicleActionsWithConfirmGlobal } from '@/features/garage/actions/useManageVehicleActionsWithConfirmGlobal';
import type { VehicleActions } from '@/features/garage/actions/VehicleActions';
import { VehicleDetails } from '@/features/garage/card/VehicleDetails';
import { useGarageContext } from '@/features/garage/GarageContext';
import { IntegrationVehicleCard } from '@/features/garage/integration/IntegrationVehicleCard';
import type { VehicleMemberPillData } from '@/features/memberships/useGetVehicleMemberPillDataGlobal';
import type { ProductPrice } from '@/features/products/Product';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { EkErrorModal, EkTransparentLoadingModal, ZudButtonWide } from '@/ui';
import type { PriceDisplay } from './ActivePlanCard';
import { GarageEditPlanAndPayment } from './GarageEditPlanAndPayment';
import { useVehicleButtons, type VehicleRights } from './useVehicleButtons';

interface GarageManageVehicleScreenGlobalProps extends VehicleRights {
  isFleetChargePerVehicle: boolean;
  /** Shows the plan also where the account has one for its single vehicle. Else only where each has its own. */
  showPlanOfAccount?: boolean;
  /** What the plan costs for this vehicle, or for all who share it. */
  priceDisplay: PriceDisplay;
  currentPrice: ProductPrice | undefined;
  vehiclePillData: VehicleMemberPillData;
  isPayingInvoice: boolean;
  openPaymentSelector: () => void;
  editVehilceActions: VehicleActions;
  executeApproach: ReturnType<typeof createAccountApproachExecutor>;
}

/** The vehicle that is selected in the garage: its plan, and all that can be done with both. */
export function GarageManageVehicleScreenGlobal(props: GarageManageVehicleScreenGlobalProps) {
  const { selectedVehicle } = useGarageContext();
  const { selectedSubscription, isChargePerVehicleMulti, navActions, openPaymentSelector } = props;
  const { loading, error, setError, ...confirmations } = useManageVehicleActionsWithConfirmGlobal(
    props.editVehilceActions,
    props.executeApproach,
    openPaymentSelector,
  );
  const buttons = useVehicleButtons(props, confirmations, loading);

  return (
    <ScrollView testID={TEST_IDS.GarageEditScreen_ScrollView_Ancestor} contentContainerStyle={styles.screen}>
      <EkTransparentLoadingModal visible={loading} />
      {selectedVehicle && (
        <VehicleDetails
          garageVehicle={selectedVehicle}
          membershipPillData={props.vehiclePillData}
          perspective="ThreeQuarterCropped"
        />
      )}
      <View style={styles.column}>
        {(isChargePerVehicleMulti || props.showPlanOfAccount) && (
          <GarageEditPlanAndPayment
            garageVehicle={selectedVehicle}
            selectedSubscription={selectedSubscription}
            priceDisplay={props.priceDisplay}
            currentPrice={props.currentPrice}
            navToManageMembership={navActions.navToManageMembeship}
            navToCaptureRFID={navActions.navToCaptureRFID}
            openPaymentSelector={openPaymentSelector}
            isPayingInvoice={props.isPayingInvoice}
          />
        )}
        {props.isFleetChargePerVehicle && (
          <IntegrationVehicleCard
            vehicle={selectedVehicle?.accountVehicle.vehicle}
            navToCaptureRFID={navActions.navToCaptureRFID}
          />
        )}
        <View
          testID={TEST_IDS.GarageEditScreen_View_Buttons}
          aria-label="Vehicle detail menu options"
          style={styles.buttons}
        >
          {buttons.map(button => button && <ZudButtonWide key={button.testID} {...button} />)}
        </View>
        <NeedAssistanceComponent />
      </View>
      <EkErrorModal
        testID={TEST_IDS.GarageManageVehicleScreenGlobal_EkErrorModal}
        visible={error !== undefined}
        message={error?.message || 'Please contact support if this issue persists'}
        onDismiss={() => setError(undefined)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1, paddingBottom: 24 },
  column: { width: '100%', maxWidth: 600, alignSelf: 'center', gap: 12, paddingTop: 16 },
  buttons: { width: '90%', alignSelf: 'center', gap: 12 },
});
