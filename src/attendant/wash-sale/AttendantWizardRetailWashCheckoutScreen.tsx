import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import type { AttendantWizardParamList } from '@/attendant/routes/AttendantWizardParamList';
import type { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { RetailWashInvoiceProvider } from '@/features/checkout/invoices/RetailWashInvoiceProvider';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { getPurchasedWashes } from '@/features/wash-checkout/getPurchasedWashes';
import { RetailCheckout } from '@/features/wash-checkout/summary/RetailCheckout';
import { AttendantWizardRetailWashCheckoutButton } from './checkout/AttendantWizardRetailWashCheckoutButton';
import { useRetailWashNavToCheckoutContext } from './checkout/RetailWashNavToCheckoutContext';
import { useOpenHome } from './checkout/useOpenHome';

type CheckoutRoute = RouteProp<AttendantWizardParamList, EAttendantWizardScreens.RetailWashCheckout>;

/** The last look at a wash before its customer pays it. */
export function AttendantWizardRetailWashCheckoutScreen() {
  const { checkoutId } = useRoute<CheckoutRoute>().params;
  return <Checkout key={checkoutId} checkoutId={checkoutId} />;
}

function Checkout({ checkoutId }: { checkoutId: number }) {
  const wash = useGetWashContext();
  const { served } = useServed();
  // The next sale has none, and this one still has to be given up.
  const [invoice] = useState(wash.amountDue?.invoice);
  const washes = getPurchasedWashes(wash);
  const { isWashWanted } = useRetailWashNavToCheckoutContext();
  const openHome = useOpenHome();

  return (
    washes && (
      <RetailWashInvoiceProvider
        initialInvoice={invoice}
        vehicleId={served.vehicleId ?? null}
        tunnelSessionId={served.sessionId ?? null}
        isStillWanted={isWashWanted}
        onOutdated={openHome}
      >
        <AttendantWizardLayout footerContent={<AttendantWizardRetailWashCheckoutButton checkoutId={checkoutId} />}>
          <RetailCheckout {...washes} />
        </AttendantWizardLayout>
      </RetailWashInvoiceProvider>
    )
  );
}
