import { useFormContext, useWatch } from 'react-hook-form';
import { useOnChange } from '@/core';
import { CodeScanDottedOverlay, ZudContainer, ZudFormCounter, ZudFormScanCodeButton, ZudFormTextInput } from '@/ui';
import { useCardNumberCheck } from './useCardNumberCheck';
import type { CardAllocation } from './WashBooksContextAttendantApp';

export interface WashBookAllocationModalFormProps {
  /** The cards of this sale so far. */
  allocations: CardAllocation[];
  remainingToAllocate: number;
  /** Hears whether the server knows of no such card yet. */
  setIsFree: (isFree: boolean) => void;
}

export function WashBookAllocationModalForm({
  allocations,
  remainingToAllocate,
  setIsFree,
}: WashBookAllocationModalFormProps) {
  const { trigger } = useFormContext();
  const cardNumber: string = useWatch({ name: 'cardNumber' }) ?? '';
  const outcomes = useCardNumberCheck(cardNumber.trim());
  const outcome = outcomes[cardNumber.trim()];

  useOnChange(() => {
    setIsFree(outcome === 'free');
    if (outcome) void trigger('cardNumber');
  }, [outcome]);

  return (
    <>
      <ZudContainer flexDirection="row" alignItems="center" gap={2}>
        <ZudContainer flex={1}>
          <ZudFormTextInput
            name="cardNumber"
            label="Card Number"
            placeholder="WB-XXXX-XXXX"
            autoCapitalize="characters"
            formatValue={typed => typed.toUpperCase()}
            rules={{
              required: 'Required',
              validate: {
                isNew: value => validateCardNumberNotAdded(value, allocations),
                isFree: value => OBSTACLES[outcomes[value.trim()] ?? 'free'],
              },
            }}
          />
        </ZudContainer>
        <ZudFormScanCodeButton inputName="cardNumber" overlay={<CodeScanDottedOverlay size="largeQr" />} />
      </ZudContainer>
      <ZudFormCounter
        name="quantity"
        label="Wash Quantity*"
        helperText={`Maximum available: ${remainingToAllocate} washes`}
        defaultValue={remainingToAllocate}
        minQuantity={1}
        maxQuantity={remainingToAllocate}
        inputPlaceholder="0"
      />
    </>
  );
}

const OBSTACLES = {
  free: true,
  used: 'Invalid card number',
  failed: 'We could not check this card number. Please enter it again.',
};

export function validateCardNumberNotAdded(value: string, allocations: CardAllocation[]) {
  return allocations.every(({ cardNumber }) => cardNumber.trim() !== value.trim()) || 'Card number already added';
}
