import { useState } from 'react';
import { getDrawerName } from '@/attendant/counter/drawers/CashDrawerRecord';
import type { OpenCashDrawer } from '@/attendant/counter/drawers/useGetOpenCashDrawersAtLocation';
import { useOpenCashDrawerApi } from '@/attendant/counter/drawers/useOpenCashDrawerApi';
import type { OnCashPayment } from '@/features/checkout/counter/CounterContext';
import { useAction, useGetDeviceType, ZudModal } from '@/ui';
import { CashModalCompleteContent } from './CashModalCompleteContent';
import { CashModalTenderContent, type TenderForm } from './CashModalTenderContent';

interface PayWithCashModalProps {
  visible: boolean;
  cashDrawer: OpenCashDrawer;
  /** In dollars. */
  total: number;
  acceptsCoins: boolean;
  onClose: () => void;
  onSubmit: OnCashPayment;
  onChangeCashDrawer: () => void;
}

/** Opens the drawer for what the customer hands over, and tells the change. */
export function PayWithCashModal({
  visible,
  cashDrawer,
  total,
  acceptsCoins,
  onClose,
  onSubmit,
  onChangeCashDrawer,
}: PayWithCashModalProps) {
  const { isTablet } = useGetDeviceType();
  const { openDrawerApiRequest } = useOpenCashDrawerApi(cashDrawer.id);
  const [tendered, setTendered] = useState<{ cashReceived: number; openingEventId?: number }>();

  const tender = useAction(async ({ cashReceived }: TenderForm) => {
    setTendered({ cashReceived, openingEventId: await openDrawerApiRequest() });
  }, 'Error tendering cash, please try again.');

  const complete = ({ cashReceived, openingEventId }: NonNullable<typeof tendered>) => {
    onClose();
    onSubmit(cashReceived, cashReceived - total, cashDrawer.id, openingEventId);
  };

  return (
    <ZudModal
      visible={visible}
      width={isTablet ? 'medium' : 'full'}
      bottomSheetConfig={{ showBottomSheetOnMobile: false }}
      header={{ titleText: 'Pay with cash', onClose, onGoBack: tendered && (() => setTendered(undefined)) }}
      actionsConfig={{
        actions: [
          tendered
            ? { label: 'Complete Purchase', mode: 'principal-action', onPress: () => complete(tendered) }
            : {
                label: 'Tender Cash',
                mode: 'principal-action',
                loading: tender.isBusy,
                submitButtonConfig: { submitFormAction: tender.run, disabled: tender.isBusy },
              },
        ],
      }}
      padding={4}
      gap={4}
    >
      {tendered ? (
        <CashModalCompleteContent total={total} cashReceived={tendered.cashReceived} />
      ) : (
        <CashModalTenderContent
          drawerName={getDrawerName(cashDrawer)}
          total={total}
          acceptsCoins={acceptsCoins}
          onChangeCashDrawer={onChangeCashDrawer}
        />
      )}
    </ZudModal>
  );
}
