import { useState } from 'react';
import { CashModal } from '@/attendant/cash/steps/CashModal';
import { ZudButtonWide, ZudContainer, ZudCounter, ZudNoteCard, ZudText } from '@/ui';
import type { KioskDialogProps } from './KioskDialogProps';
import { getTotalBills } from './kioskBills';

interface ReplenishCashToRecyclersModalProps extends KioskDialogProps {
  onProcess: (numberOfBills: number) => void;
}

export function ReplenishCashToRecyclersModal({
  kiosk,
  loading,
  onClose,
  onProcess,
}: ReplenishCashToRecyclersModalProps) {
  const [wanted, setNumberOfBills] = useState(0);
  const available = getTotalBills(kiosk.cassette);
  const numberOfBills = Math.min(wanted, available);

  return (
    <CashModal
      title="Replenish Cash to Recyclers"
      actions={[{ label: 'Process', onPress: () => onProcess(numberOfBills) }]}
      isReady={numberOfBills > 0}
      loading={loading}
      onDismiss={onClose}
    >
      <ZudNoteCard
        colorType="warning"
        icon="alert"
        header="Note:"
        body="If a recycler is at capacity, bills that would go to that recycler will instead be routed to the cashbox automatically."
      />
      <ZudText.BodyLg color="text" fontWeight="bold">
        Number of Bills to Move from Cassette
      </ZudText.BodyLg>
      <ZudContainer alignItems="center" gap={2}>
        <ZudCounter
          accessibilityLabel="Number of bills"
          quantity={numberOfBills}
          onQuantityChange={setNumberOfBills}
          maxQuantity={available}
          largeIncrementAmount={10}
          disabled={loading}
        />
        {available > 0 ? (
          <ZudText.BodyMd color="info">{`Available in cassette: ${available} bills`}</ZudText.BodyMd>
        ) : (
          <ZudText.BodyMd color="errorDark">No bills available in cassette</ZudText.BodyMd>
        )}
      </ZudContainer>
      {available > 0 && (
        <ZudButtonWide
          buttonType="outlined"
          colorType="primary"
          label="Replenish All to Recyclers"
          disabled={loading}
          onPress={() => setNumberOfBills(available)}
        />
      )}
    </CashModal>
  );
}
