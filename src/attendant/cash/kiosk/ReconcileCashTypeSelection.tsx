import { EKioskReconciliationType } from '@/common';
import { ZudContainer, ZudNoteCard, ZudPressableCard, ZudText } from '@/ui';

interface ReconcileCashTypeSelectionProps {
  selectedType?: EKioskReconciliationType;
  onChange: (type: EKioskReconciliationType) => void;
  hasRecyclerBills: boolean;
}

export function ReconcileCashTypeSelection({
  selectedType,
  onChange,
  hasRecyclerBills,
}: ReconcileCashTypeSelectionProps) {
  return (
    <ZudContainer gap={4}>
      {TYPES.map(({ type, label, description }) => (
        <ZudPressableCard
          key={type}
          isSelected={type === selectedType}
          selectionColor="primary"
          showBadge={false}
          onPress={() => onChange(type)}
        >
          <ZudContainer flex={1} gap={1}>
            <ZudText.BodyLg color="text" fontWeight="bold">
              {label}
            </ZudText.BodyLg>
            <ZudText.BodyMd color="text">{description}</ZudText.BodyMd>
          </ZudContainer>
        </ZudPressableCard>
      ))}
      {selectedType === EKioskReconciliationType.Full && hasRecyclerBills && (
        <ZudNoteCard
          colorType="warning"
          icon="alert"
          header="Note:"
          body="You must empty recyclers to the cashbox before proceeding with reconciliation."
        />
      )}
    </ZudContainer>
  );
}

const TYPES = [
  {
    type: EKioskReconciliationType.Full,
    label: 'Reconcile Entire Kiosk',
    description: 'Perform a complete reconciliation including bill recyclers, cashbox, and replenishment cassette.',
  },
  {
    type: EKioskReconciliationType.Partial,
    label: 'Reconcile Cashbox & Cassette Only',
    description: 'Reconcile only the cashbox and replenishment cassette, excluding bill recyclers.',
  },
];
