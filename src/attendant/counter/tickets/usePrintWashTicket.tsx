import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { PrinterMenu } from '@/attendant/counter/printers/PrinterMenu';
import { printPaper } from '@/attendant/counter/printers/printPaper';
import { useDiscoverPrinters } from '@/attendant/counter/printers/useDiscoverPrinters';
import type { AttendantCodeParams } from '@/attendant/routes/AttendantWizardParamList';
import { ErrorUtility, useBrandingContext, useImpersonationModeHelpers, useModal } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { useCodeScreenContext } from '@/features/wash-codes/code-screen/CodeScreenContext';
import type { ReceiptPrinter } from '@/sdk/receipt-printer';
import { WashTicket } from './WashTicket';

/** Prints the ticket of the code on the screen before its wash is completed. No wash is held up by its ticket. */
export function usePrintWashTicket() {
  const { code, addOns, currentUser, invoice } = useCodeScreenContext();
  const { isMemberWash = false }: Partial<AttendantCodeParams> = useRoute().params ?? {};
  const { currentLocation } = useLocationContext();
  const { info, attendantModeConfiguration } = useBrandingContext();
  const { isUserImpersonateMode, isGuestMode } = useImpersonationModeHelpers();
  const { showLoadingWithText, closeLoading } = useModal();

  const isEnabled = !!attendantModeConfiguration?.auto_print_ticket && (isUserImpersonateMode || isGuestMode);
  const { discoveredPrinters, isDiscovering } = useDiscoverPrinters({ enabled: isEnabled });
  const ticket = useRef<View>(null);
  /** Asks which printer it should be. */
  const [question, setQuestion] = useState<{ answer: (printer?: ReceiptPrinter) => void }>();

  const choosePrinter = async () => {
    // While others may still be found, the first one isn't the only one.
    if (discoveredPrinters.length < 2 && !isDiscovering) return discoveredPrinters[0];
    const printer = await new Promise<ReceiptPrinter | undefined>(answer => setQuestion({ answer }));
    setQuestion(undefined);
    return printer;
  };

  return {
    async handlePrint(complete: () => unknown) {
      // One that is still off would hold up each car for as long as the tablet tries to reach it.
      if (!isEnabled || discoveredPrinters.every(({ hasFailed }) => hasFailed)) return complete();
      const printer = await choosePrinter();
      // Staff have closed the menu, and stay with the code.
      if (!printer) return;
      showLoadingWithText('Completing wash...');
      if (ticket.current) await printPaper(printer, ticket.current).catch(error => ErrorUtility.captureError(error));
      closeLoading();
      return complete();
    },

    printerMenu: (
      <PrinterMenu
        config={{
          visible: !!question,
          printers: discoveredPrinters,
          onSelectPrinter: printer => question?.answer(printer),
          onDismiss: () => question?.answer(),
        }}
      />
    ),

    washTicketElement: isEnabled && (
      <WashTicket
        ref={ticket}
        site={currentLocation}
        businessName={info?.name}
        customerName={currentUser?.name}
        code={code}
        invoice={invoice}
        addOns={addOns}
        isMemberWash={isMemberWash}
      />
    ),
  };
}
