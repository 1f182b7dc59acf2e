import { use } from 'react';
import { TEST_IDS } from '@/core';
import { ApplyLink } from '@/features/checkout/price-rows/ApplyLink';
import { EkPriceRowCustom } from '@/features/checkout/price-rows/EkPriceRow';
import { BottomSheetContext } from '@/ui';
import { ReferralRow } from './ReferralRow';
import { ReferralSheet } from './ReferralSheet';

export type AddRemoveReferralCodeButtonProps = {
  referralCode?: string | null;
  setReferralCode: (referralCode: string | undefined) => void;
  /** What the code takes off, in cents. */
  discount: number;
  addBottomMargin?: boolean;
  currentUsersReferralCode?: string | null;
};

export function AddRemoveReferralCodeButton({
  referralCode,
  setReferralCode,
  discount,
  addBottomMargin,
  currentUsersReferralCode,
}: AddRemoveReferralCodeButtonProps) {
  const { setContentAndOpenModal } = use(BottomSheetContext);

  const addOrRemove = () => {
    if (referralCode) {
      setReferralCode(undefined);
      return;
    }
    setContentAndOpenModal(
      <ReferralSheet
        setRefferalCode={setReferralCode}
        initialReferralCode={referralCode}
        currentUsersReferralCode={currentUsersReferralCode}
      />,
    );
  };

  return (
    <EkPriceRowCustom style={{ width: '100%', marginBottom: addBottomMargin ? 12 : 5 }}>
      {discount > 0 ? (
        <ReferralRow discount={discount} removeReferral={addOrRemove} bold />
      ) : (
        <ApplyLink
          testID={TEST_IDS.AddRemoveReferralCodeButton_Pressable_ReferralCodeClick}
          labelTestID={TEST_IDS.AddRemoveReferralCodeButton_EkTextBold_AddRefferalCode}
          label="Add referral code"
          onPress={addOrRemove}
        />
      )}
    </EkPriceRowCustom>
  );
}
