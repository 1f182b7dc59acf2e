import { useDiscoverPrinters } from '@/attendant/counter/printers/useDiscoverPrinters';
import { useAttendantContext } from '@/attendant/staff/AttendantContext';
import { EConfigurableText } from '@/common';
import { useBrandingContext, useConfigurableText, useImpersonationModeHelpers } from '@/core';
import type { CounterReceiptProps } from '@/features/checkout/counter/CounterContext';
import { useLineItemNames } from '@/features/checkout/price-rows/useLineItemNames';
import { useSurchargeFromInvoice } from '@/features/checkout/totals/surcharge';
import { useLocationContext } from '@/features/locations/LocationContext';
import { TextReceiptModal } from '@/features/receipts/TextReceiptModal';
import { LayoutHeader } from '@/ui';
import { PrintReceiptButton } from './PrintReceiptButton';
import { usePaymentOfInvoice } from './usePaymentOfInvoice';
import { usePrintReceipt } from './usePrintReceipt';

/** Ends a sale at the counter: the customer gets a receipt by text or on paper, or wants none. */
export function AttendantModeTextReceiptModal({
  paymentCard,
  isGuestMode,
  attendantFirstName,
  licensePlateState,
  licensePlateNumber,
  ...modal
}: CounterReceiptProps) {
  const { invoice, visible, setVisible, onReceiptSent } = modal;
  const { attendantModeConfiguration, info } = useBrandingContext();
  const { currentLocation } = useLocationContext();
  const { attendantZudContext } = useAttendantContext();
  const mode = useImpersonationModeHelpers();
  // Where the tenant has no guest, nobody is acted for.
  const isGuest = isGuestMode ?? !mode.isUserImpersonateMode;
  const texts = useTexts(isGuest);

  const canPrint = visible && !!attendantModeConfiguration?.allow_printed_receipts;
  const { discoveredPrinters, isDiscovering } = useDiscoverPrinters({ enabled: canPrint });
  const payment = usePaymentOfInvoice(canPrint ? invoice : undefined, paymentCard);
  const { surchargePercent } = useSurchargeFromInvoice(invoice);
  const names = useLineItemNames();
  const { receiptElement, isPrinting, printReceipt } = usePrintReceipt(
    {
      ...payment,
      invoice,
      companyName: info?.name ?? '',
      location: currentLocation,
      surchargeLabel: names.getSurcharge(surchargePercent),
      walletName: names.wallet,
      isGuestMode: isGuest,
      attendantFirstName: attendantFirstName ?? attendantZudContext?.mobileUser.name?.split(' ')[0],
      licensePlateState,
      licensePlateNumber,
    },
    () => {
      setVisible(false);
      onReceiptSent();
    },
  );

  return (
    <>
      {canPrint && receiptElement}
      <TextReceiptModal
        {...modal}
        isGuestMode={isGuest}
        customHeader={<LayoutHeader header={texts.header} subheader={texts.subheader} />}
        submitLabel={texts.send}
        cancelLabel={texts.skip}
        printButton={
          canPrint ? (
            <PrintReceiptButton
              printers={discoveredPrinters}
              isSearching={isDiscovering}
              isBusy={isPrinting || payment.loading}
              onPrint={printReceipt}
            />
          ) : undefined
        }
      />
    </>
  );
}

function useTexts(isGuest: boolean) {
  const text = useConfigurableText();
  const choose = (guest: EConfigurableText, others: EConfigurableText, usually: string) =>
    text(isGuest ? guest : others, usually);
  return {
    header: choose(
      EConfigurableText.AmWizardGuestReceiptModalHeader,
      EConfigurableText.AmWizardRetailReceiptModalHeader,
      'Awesome!',
    ),
    subheader: choose(
      EConfigurableText.AmWizardGuestReceiptModalSubHeader,
      EConfigurableText.AmWizardRetailReceiptModalSubHeader,
      'What is your phone number, so I can text you your receipt?',
    ),
    send: choose(
      EConfigurableText.AmWizardGuestReceiptModalTextButton,
      EConfigurableText.AmWizardRetailReceiptModalTextButton,
      'Send Receipt & Text to Download',
    ),
    skip: choose(
      EConfigurableText.AmWizardGuestReceiptModalSkipButton,
      EConfigurableText.AmWizardRetailReceiptModalSkipButton,
      'Skip',
    ),
  };
}
