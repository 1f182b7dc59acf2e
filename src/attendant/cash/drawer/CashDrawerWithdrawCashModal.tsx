import { useState } from 'react';
import { CashModal } from '@/attendant/cash/steps/CashModal';
import { CashTotals } from '@/attendant/cash/steps/CashTotals';
import { QuantityChoice } from '@/attendant/cash/steps/QuantityChoice';
import { type DenominationCount, getCentsFromDenominationCounts } from '@/features/cash-counts/denominationCounts';
import { useGetDeviceType, ZudContainer, ZudSelectableButtonList, ZudText, ZudTextInput } from '@/ui';
import { type CashWithdrawal, EWithdrawalType } from './useDrawerEvents';

interface CashDrawerWithdrawCashModalProps {
  defaultCounts: DenominationCount[];
  loading: boolean;
  onDismiss: () => void;
  onProcessWithdrawal: (withdrawal: CashWithdrawal) => void;
}

export function CashDrawerWithdrawCashModal({
  defaultCounts,
  loading,
  onDismiss,
  onProcessWithdrawal,
}: CashDrawerWithdrawCashModalProps) {
  const { isMobile } = useGetDeviceType();
  const [type, setType] = useState(EWithdrawalType.TransferCashToSafe);
  const [counts, setCounts] = useState(defaultCounts);
  const [comment, setComment] = useState('');
  const needsComment = type !== EWithdrawalType.TransferCashToSafe;
  const isReady = getCentsFromDenominationCounts(counts) > 0 && (!needsComment || comment.trim() !== '');

  const process = () =>
    onProcessWithdrawal({ type, denominationCounts: counts, comment: needsComment ? comment : undefined });

  return (
    <CashModal
      title="Withdraw Cash"
      actions={[{ label: 'Process Withdrawal', onPress: process }]}
      isReady={isReady}
      loading={loading}
      onDismiss={onDismiss}
    >
      <ZudText.BodyLg fontWeight="bold" color="text">
        Withdrawal Type
      </ZudText.BodyLg>
      <ZudContainer>
        <ZudSelectableButtonList
          flexDirection={isMobile ? 'column' : 'row'}
          buttons={Object.values(EWithdrawalType).map(value => ({
            value,
            label: value,
            getKey: () => value,
            disabled: loading,
          }))}
          selectedValue={type}
          onSelectButton={next => {
            setType(next);
            if (next === EWithdrawalType.TransferCashToSafe) setComment('');
          }}
        />
      </ZudContainer>
      {needsComment && (
        <ZudTextInput
          required
          label="Withdrawal Comments"
          numberOfLines={4}
          value={comment}
          onChangeText={setComment}
          disabled={loading}
        />
      )}
      <QuantityChoice title="Select Quantities to Withdraw" counts={counts} onChange={setCounts} disabled={loading} />
      <CashTotals counts={counts} valueLabel="Withdrawal Total:" />
    </CashModal>
  );
}
