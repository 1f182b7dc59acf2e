import { use, useState } from 'react';
import { useLatestRequest } from '@/core';
import { BottomSheetContext, BottomSheetWithTextInput } from '@/ui';
import { useValidateReferralCode } from './useValidateReferralCode';

export type ReferralSheetProps = {
  /** Called without a code when the typed one is refused. */
  setRefferalCode: (referralCode: string | undefined) => void;
  initialReferralCode?: string | null;
  currentUsersReferralCode?: string | null;
};

/** Asks for the code of the customer who recommended the plan. */
export function ReferralSheet({ setRefferalCode, initialReferralCode, currentUsersReferralCode }: ReferralSheetProps) {
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const { validateReferral, validationState, validating } = useValidateReferralCode(currentUsersReferralCode);
  const [text, setText] = useState(initialReferralCode ?? '');
  const requests = useLatestRequest();

  const submit = async (typedCode: string) => {
    // Whoever has closed the sheet meanwhile didn't wait for the code.
    const isAwaited = requests.begin();
    const result = await validateReferral(typedCode);
    if (!result || !isAwaited()) return;

    setRefferalCode(result.referralCode);
    if (result.referralCode) closeBottomSheetModal();
  };

  return (
    <BottomSheetWithTextInput
      title="Enter Referral Code"
      placeholderText="Enter Referral Code"
      autoCapitalize="characters"
      autoCorrect={false}
      value={text}
      setValue={setText}
      errorMessage={validationState.errorMessage}
      loading={validating}
      handleSubmit={submit}
    />
  );
}
