import { use } from 'react';
import { type Invoice, isDraft } from '@/common';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { BottomSheetContext, useAction } from '@/ui';
import { AddRemoveTipButton } from './AddRemoveTipButton';
import { TipSheet } from './TipSheet';

type AddRemoveTipCardProps = {
  invoice: Invoice | null;
  /** While the invoice loads or changes. */
  loading: boolean;
  /** In cents; 0 for no tip. */
  tipAmount: number;
  addTipToInvoice: (tipAmount: number) => Promise<unknown>;
  deleteTipFromInvoice: (invoice: Invoice | null) => Promise<unknown>;
};

/** Lets customers leave a tip at sites that take them. */
export function AddRemoveTipCard({
  invoice,
  loading,
  tipAmount,
  addTipToInvoice,
  deleteTipFromInvoice,
}: AddRemoveTipCardProps) {
  const { wizardLocation } = useGetWashContext();
  const { setContentAndOpenModal } = use(BottomSheetContext);
  const addTip = useAction(addTipToInvoice, 'Your tip was not added. Please try again.');
  const removeTip = useAction(deleteTipFromInvoice, 'Your tip was not removed. Please try again.');

  return (
    wizardLocation?.enable_tipping &&
    isDraft(invoice) && (
      <AddRemoveTipButton
        soloButton
        tipAmount={tipAmount}
        loading={loading}
        onAddTipClick={() => setContentAndOpenModal(<TipSheet onSubmit={addTip.run} />)}
        removeTip={() => removeTip.run(invoice)}
      />
    )
  );
}
