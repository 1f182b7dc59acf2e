import { type RouteProp, useRoute } from '@react-navigation/native';
import { use, useState } from 'react';
import { useServed } from '@/attendant/acting-for/ServedContext';
import { getRefundMethod } from '@/attendant/refunds/getRefundMethod';
import { useHasAttendantRefundPermission } from '@/attendant/refunds/useHasAttendantRefundPermission';
import type { AttendantAppParamList } from '@/attendant/routes/AttendantAppParamList';
import { EAttendantAppScreen } from '@/attendant/routes/EAttendantAppScreen';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import type { Invoice } from '@/common';
import { EkLoadingScreen, USE_DEFAULT_ACCOUNT_HEADER, useDynamicApi, useFetchDataByKey } from '@/core';
import { CounterContext } from '@/features/checkout/counter/CounterContext';
import { useInvoiceEndpoints } from '@/features/checkout/invoices/useInvoiceEndpoints';
import { useInNameOf } from '@/features/checkout/paying/useInNameOf';
import { EReceiptType } from '@/features/receipts/EReceiptType';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { ReadonlyCodeScreen } from '@/features/usage-history/ReadonlyCodeScreen';
import { toReadonlyCode } from '@/features/usage-history/toReadonlyCode';
import { useUsageVehicle } from '@/features/usage-history/useUsageVehicle';
import { useAction } from '@/ui';
import { getNameOrUnknown, getPhoneNumber, isOfGuest, type PastWash, queryPastWash } from './pastWash';
import { RefundOfPastWash } from './RefundOfPastWash';
import { useGoToReverseScan } from './useGoToReverseScan';

type PastWashRoute = RouteProp<AttendantAppParamList, EAttendantAppScreen.ReadOnlyCodeScreen>;

/** A wash that the site has sold, with its code, its receipt, and its money back. */
export function ReadOnlyCodeScreenAttendantApp() {
  const { mobileUserHistoryId } = useRoute<PastWashRoute>().params;
  const { dynamic } = useDynamicApi();
  const { data, loading, retry } = useFetchDataByKey(
    mobileUserHistoryId,
    async id => (await dynamic<PastWash>(queryPastWash(id)))[0],
    { followsAccount: false },
  );

  if (data?.code && data.location && data.washType) return <PastWashCode wash={data} />;
  return loading ? <EkLoadingScreen /> : <SomethingWentWrongScreen retry={retry} />;
}

function PastWashCode({ wash }: { wash: PastWash }) {
  const describeVehicle = useUsageVehicle();
  const { serve } = useServed();
  const navigation = useAttendantAppNavigation();
  const [isRefundOpen, setIsRefundOpen] = useState(false);
  const [isReceiptOpen, setIsReceiptOpen] = useState(false);
  const mayRefund = useHasAttendantRefundPermission();
  const refundMethod = getRefundMethod(wash);
  const invoice = useInvoiceOfPastWash(wash);
  const openReceipt = useAction(async () => {
    if (!invoice.data) await invoice.reload();
    setIsReceiptOpen(true);
  });

  const goToReverseScan = useGoToReverseScan();

  /** The code belongs to its own customer, and not to whoever was served last. */
  const serveOwner = () => {
    const { external_id__c: userId } = wash.user ?? {};
    serve(userId ? { userId } : undefined, { vehicleId: wash.vehicle?.vehicle_id ?? null, sessionId: null });
  };

  const vehicle = describeVehicle(wash);
  const { make, model } = vehicle;
  const names = wash.vehicle && { make: getNameOrUnknown(make), model: getNameOrUnknown(model) };
  const shown = toReadonlyCode(wash, { ...vehicle, ...names });
  const { code, addOns, tipAmount } = shown;
  return (
    <>
      <ReadonlyCodeScreen
        {...shown}
        goToReverseScanScreen={() => {
          serveOwner();
          goToReverseScan(code);
        }}
        goToGateScan={() => {
          serveOwner();
          navigation.navigate(EAttendantAppScreen.VOvevScanQrCodeScreen, {
            code,
            addOns,
            tipAmount,
            isFromHistory: true,
          });
        }}
        onReceiptPress={wash.stripe_invoice_id ? () => openReceipt.run() : undefined}
        isReceiptLoading={openReceipt.isBusy}
        actions={
          mayRefund && refundMethod
            ? [
                {
                  label: 'Refund Transaction',
                  mode: 'primary',
                  iconLeft: 'cash-multiple',
                  onPress: () => setIsRefundOpen(true),
                },
              ]
            : undefined
        }
      />
      {invoice.data && (
        <PastReceipt wash={wash} invoice={invoice.data} visible={isReceiptOpen} setVisible={setIsReceiptOpen} />
      )}
      {isRefundOpen && refundMethod && (
        <RefundOfPastWash wash={wash} method={refundMethod} onClose={() => setIsRefundOpen(false)} />
      )}
    </>
  );
}

function useInvoiceOfPastWash({ stripe_invoice_id, user }: PastWash) {
  const { getInvoiceById } = useInvoiceEndpoints();
  const inNameOf = useInNameOf();
  const userId = user?.external_id__c;
  return useFetchDataByKey(
    stripe_invoice_id,
    id => getInvoiceById(id, userId ? inNameOf({ userId, accountId: USE_DEFAULT_ACCOUNT_HEADER }) : undefined),
    { followsAccount: false },
  );
}

interface PastReceiptProps {
  wash: PastWash;
  invoice: Invoice;
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

function PastReceipt({ wash, invoice, visible, setVisible }: PastReceiptProps) {
  const { attendantName, licensePlateState, licensePlateNumber } = useRoute<PastWashRoute>().params;
  const { AttendantModeTextReceiptModal } = use(CounterContext);
  return (
    <AttendantModeTextReceiptModal
      visible={visible}
      setVisible={setVisible}
      invoice={invoice}
      receiptType={EReceiptType.Wash}
      isGuestMode={isOfGuest(wash)}
      defaultPhoneNumber={getPhoneNumber(wash)}
      licensePlateState={licensePlateState}
      licensePlateNumber={licensePlateNumber}
      attendantFirstName={getFirstName(attendantName)}
      onReceiptSent={() => setVisible(false)}
      onCancel={() => setVisible(false)}
    />
  );
}

/** Of staff without a name their e-mail address is known, which is nobody's business. */
function getFirstName(name?: string | null) {
  return (!name?.includes('@') && name?.trim().split(' ')[0]) || undefined;
}
