import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { type Invoice, isPaid } from '@/common';
import { TEST_IDS, useImpersonationModeHelpers } from '@/core';
import { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import { openWashTab } from '@/customer/routes/openWashTab';
import type { WashWizardParamList } from '@/customer/routes/WashWizardParamList';
import { useRetailWashInvoiceContext } from '@/features/checkout/invoices/RetailWashInvoiceContext';
import { RetailWashInvoiceProvider } from '@/features/checkout/invoices/RetailWashInvoiceProvider';
import { useStayOncePaid } from '@/features/checkout/paying/useStayOncePaid';
import { useClaimedPayment } from '@/features/checkout/unclaimed/useClaimedPayment';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { useGarageContext } from '@/features/garage/GarageContext';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { describeRedemption } from '@/features/wash-checkout/describeRedemption';
import { getPurchasedWashes, nameServices } from '@/features/wash-checkout/getPurchasedWashes';
import { RetailCheckout } from '@/features/wash-checkout/summary/RetailCheckout';
import { usePayForCheckout } from '@/features/wash-checkout/usePayForCheckout';
import { ZudButtonWide, ZudFooter, ZudPage } from '@/ui';
import { restartWashWizard } from './openWashWizard';
import { useRetailWashCheckoutWashWizard } from './useRetailWashCheckoutWashWizard';

/** The last look at a wash before it is paid. */
export function PayPerWashScreen() {
  const { checkoutId } = useRoute<RouteProp<WashWizardParamList, EWashWizardRouteNames.PayPerWash>>().params;
  const wash = useGetWashContext();
  const { selectedVehicle } = useGarageContext();
  const washes = getPurchasedWashes(wash);

  return (
    washes && (
      <RetailWashInvoiceProvider
        initialInvoice={wash.amountDue?.invoice}
        vehicleId={selectedVehicle?.id ?? null}
        tunnelSessionId={null}
        onOutdated={openWashTab}
      >
        <ZudPage footer={{ children: <PayPerWashCheckoutButton checkoutId={checkoutId} /> }}>
          <RetailCheckout {...washes} />
        </ZudPage>
      </RetailWashInvoiceProvider>
    )
  );
}

function PayPerWashCheckoutButton({ checkoutId }: { checkoutId: number }) {
  const { invoice, loadingInvoice, storedWashState, payBy, payInvoice } = useRetailWashInvoiceContext();
  const { loadingUserPaymentInformation } = usePaymentMethodsContext();
  const { selectedVehicle } = useGarageContext();
  const wash = useGetWashContext();
  const { validateAndRedeemCheckout, redeemingCheckout } = useRetailWashCheckoutWashWizard();
  const { isGuestMode } = useImpersonationModeHelpers();

  useStayOncePaid(invoice);

  const sale = { checkoutId, storedWashApplied: storedWashState.storedWashApplied, vehicleId: selectedVehicle?.id };
  const washType = getPurchasedWashes(wash)?.washType;
  const { claimPayment, endClaim } = useClaimedPayment(
    invoice,
    // The guest's account serves one guest after the other.
    !isGuestMode && invoice && washType
      ? {
          kind: 'ownWash',
          name: washType.display_name || washType.name,
          request: describeRedemption(wash, sale, { invoice }),
        }
      : undefined,
  );
  const { handleCheckout, paying } = usePayForCheckout({
    ...sale,
    invoice,
    payBy: way => claimPayment(() => payBy(way)),
    payInvoice: (...params) => claimPayment(() => payInvoice(...params)),
    validateAndRedeemWash: validateAndRedeemCheckout,
    onRemoteWashPaid({ remoteWash, washType }) {
      endClaim();
      restartWashWizard({
        screen: EWashWizardRouteNames.RwThankYouForPurchase,
        params: { remoteWash, washType, addOns: wash.washSelections.addOns ?? [], services: nameServices(wash) },
      });
    },
    onPaymentFailed: openWashTab,
  });
  // A retry at another site redeems without the button.
  const isBusy = paying || redeemingCheckout || loadingUserPaymentInformation || loadingInvoice;

  return (
    <ZudFooter>
      <View testID={TEST_IDS.PayPerWashScreen_View_ConfirmOrder} style={{ width: '100%', maxWidth: 600 }}>
        <ZudButtonWide
          testID={TEST_IDS.PayPerWashScreen_EkButton_Confirm}
          buttonType="filled"
          colorType="accent"
          size="sm"
          label={getLabel(invoice)}
          loading={isBusy}
          disabled={isBusy}
          onPress={handleCheckout}
        />
      </View>
    </ZudFooter>
  );
}

function getLabel(invoice: Invoice | null) {
  if (!invoice) return 'Confirm Order';
  // What has failed after the payment is tried again, and nothing is paid.
  return isPaid(invoice) ? 'Get Your Wash' : 'Checkout';
}
