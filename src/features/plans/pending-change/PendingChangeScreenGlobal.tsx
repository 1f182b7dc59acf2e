import { ScrollView, StyleSheet, View } from 'react-native';
import { calculateHasJoined, EAccountApproach, findPresentItem } from '@/common';
import { type AccountVehicle, TEST_IDS, useModal, useZudTheme } from '@/core';
import { useSubscriptionPeriodEndDate } from '@/features/garage/manage/useSubscriptionPeriodEndDate';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import type { PlanPaymentSetup } from '@/features/plans/sign-up/ProcessPayment';
import { useProcessPlanSignupPaymentGlobal } from '@/features/plans/sign-up/useProcessPlanSignupPaymentGlobal';
import { useProductsContext } from '@/features/products/ProductsContext';
import { getPriceInfoForAll } from '@/features/products/prices/getPriceInfo';
import { useTieredPriceInfo } from '@/features/products/useTieredPriceInfo';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EkText, ZudButtonWide, ZudLoadingIndicator } from '@/ui';
import { PlanWidget } from './PlanWidget';

type PriceId = number | null | undefined;

interface PendingChangeScreenGlobalProps {
  accountVehicles: AccountVehicle[];
  payment: PlanPaymentSetup;
  infoTextOverride?: string;
}

/** Stands in place of the plans while a change to another one lies ahead, which can be taken back here. */
export function PendingChangeScreenGlobal({
  accountVehicles,
  payment,
  infoTextOverride = 'To choose a different plan you will need to cancel your scheduled change',
}: PendingChangeScreenGlobalProps) {
  const { existingSubscription, memberPriceId, memberDatabasePriceId } = payment;
  const { colors } = useZudTheme();
  const { allProducts, loading, findPriceById, findPriceProduct } = useProductsContext();
  const activePlan = usePlanTexts(memberPriceId, payment, accountVehicles);
  const upcomingPlan = usePlanTexts(memberDatabasePriceId, payment, accountVehicles);
  const periodEnd = useSubscriptionPeriodEndDate(existingSubscription);
  const cancelChange = useCancelChange(payment);

  // A membership that has ended would be bought anew.
  if (!calculateHasJoined(existingSubscription) || !memberPriceId || !memberDatabasePriceId) {
    return <SomethingWentWrongScreen testID={TEST_IDS.PendingChangeScreen_SomethingWentWrongScreen} />;
  }
  // Until then no plan has a name, and none seems to be sold.
  if (!allProducts && loading) return <ZudLoadingIndicator />;
  const isStillSold = !!findPriceById(memberPriceId)?.active && !!findPriceProduct(memberPriceId)?.active;

  return (
    <ScrollView testID={TEST_IDS.PendingChangeScreen_View_Ancestor} contentContainerStyle={styles.screen}>
      <PlanWidget
        testID={TEST_IDS.PendingChangeScreen_PlanWidget_ActivePlan}
        headerText="Active Plan"
        {...activePlan}
      />
      <PlanWidget
        testID={TEST_IDS.PendingChangeScreen_PlanWidget_UpcomingPlan}
        headerText="Upcoming Plan"
        headerSubText={` (effective ${periodEnd})`}
        {...upcomingPlan}
      />
      <EkText testID={TEST_IDS.PendingChangeScreen_EkText_CancelChangesMsg} size={16} style={styles.text}>
        {infoTextOverride}
      </EkText>
      <ZudButtonWide
        testID={TEST_IDS.PendingChangeScreen_EkButton_CancelChangeButton}
        buttonType="filled"
        colorType="accent"
        label="Cancel Scheduled Change"
        disabled={!isStillSold}
        onPress={cancelChange}
      />
      {!isStillSold && (
        <EkText
          testID={TEST_IDS.PendingChangeScreen_EkText_ContactSupportErrorTxt}
          size={16}
          style={[styles.text, { color: colors.errorText }]}
        >
          Please contact support to make changes to this plan
        </EkText>
      )}
      <View style={styles.assistance}>
        <NeedAssistanceComponent testID={TEST_IDS.PendingChangescreen_NeedAssistanceComponent} />
      </View>
    </ScrollView>
  );
}

function usePlanTexts(
  priceId: PriceId,
  { accountApproach, vehicleId, existingSubscription }: PlanPaymentSetup,
  accountVehicles: AccountVehicle[],
) {
  const { findPriceById, getPlanNameByPriceId } = useProductsContext();
  const price = findPriceById(priceId);
  const ofOne = useTieredPriceInfo({
    price,
    vehicleId,
    isChargePerVehicleMulti: accountApproach === EAccountApproach.ChargePerVehicleMulti,
    accountVehicles,
  });
  const { text, label } = getPriceInfoForAll(price, ofOne, findPresentItem(existingSubscription)?.quantity);
  return { textLineOne: getPlanNameByPriceId(priceId), textLineTwo: `${text} / ${label}` };
}

function useCancelChange(payment: PlanPaymentSetup) {
  const { memberPriceId } = payment;
  const { showError, confirm, close } = useModal();
  const { closestLocation } = useClosestLocation();
  const { processPayment } = useProcessPlanSignupPaymentGlobal(payment);

  return () => {
    if (!memberPriceId || !closestLocation) {
      showError('Cannot cancel change without a price id');
      return;
    }
    confirm({
      message: 'Are you sure you want to cancel your scheduled change?',
      // The question closes first, or it would take away what is said of a failure.
      autoCloseOnConfirm: false,
      onConfirm() {
        close();
        processPayment({ priceId: memberPriceId });
      },
    });
  };
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1, width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16, gap: 16 },
  text: { textAlign: 'center' },
  assistance: { marginTop: 'auto' },
});
