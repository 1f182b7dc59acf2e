import { use, useState } from 'react';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useModal } from '@/core';
import { useKrsContext } from '@/customer/rewards-club/KrsContext';
import { SUCCESS } from '@/customer/rewards-club/useRewardsCard';
import { BottomSheetContext, BottomSheetWithTextInput, useOneAtATime } from '@/ui';
import { INVALID_LENGTH, isCustomerNumber } from './customerNumbers';

/** The body of the sheet in which a customer asks for a new PIN. */
export function RewardsResetPinDrawer({ defaultCustomerNumber = '' }: { defaultCustomerNumber?: string }) {
  const { resetPin } = useKrsContext();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const { actionComplete, close } = useModal();
  const text = useConfigurableText();
  const [customerNumber, setCustomerNumber] = useState(defaultCustomerNumber);
  const [error, setError] = useState('');
  const request = useOneAtATime();

  const send = async () => {
    const answer = await resetPin(customerNumber).catch(() => undefined);
    if (answer?.status === SUCCESS) {
      closeBottomSheetModal();
      actionComplete({ successTextTitle: answer.message ?? '', successTextButton: 'Close', successAction: close });
    } else {
      setError(answer?.message || 'Please try again later.');
    }
  };

  return (
    <BottomSheetWithTextInput
      testID={TEST_IDS.RewardsResetPinDrawer_BottomSheetWithTextInput}
      title="Reset Pin"
      description={text(EConfigurableText.KrsResetPinDescription)}
      placeholderText={text(EConfigurableText.KrsSignInCardInput, 'Card or phone number')}
      keyboardType="numeric"
      value={customerNumber}
      setValue={typed => {
        setCustomerNumber(typed);
        setError(isCustomerNumber(typed) ? '' : INVALID_LENGTH);
      }}
      errorMessage={error}
      submitLabel="Send"
      loading={request.isBusy}
      handleSubmit={() => request.run(send)}
    />
  );
}
