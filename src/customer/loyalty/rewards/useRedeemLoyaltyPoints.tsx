import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { ELoyaltyRedemptionType } from '@/common';
import { useLoyaltyApi } from '@/core';
import { useLoyaltyContext } from '@/customer/loyalty/LoyaltyContext';
import type { LoyaltyRewardTier } from '@/customer/loyalty/LoyaltyRewardTier';
import { useUserContext } from '@/customer/user/UserContext';
import { useWashWalletContext } from '@/features/wash-wallet/WashWalletContext';
import { BottomSheetContext, resetToOnly, useOneAtATime } from '@/ui';
import { LoyaltyErrorBottomSheet } from './LoyaltyErrorBottomSheet';
import { redeemOnce } from './redeemOnce';

export function useRedeemLoyaltyPoints() {
  const { post } = useLoyaltyApi();
  const userId = useUserContext().currentMobileUser.external_id__c;
  const { reloadLoyaltySummary } = useLoyaltyContext();
  const { getWashWalletBalance } = useWashWalletContext();
  const { setContentAndOpenModal } = use(BottomSheetContext);
  const navigation = useNavigation();
  const { isBusy, run } = useOneAtATime();

  const redeem = async ({ id, points_required, redemption_type: type }: LoyaltyRewardTier) => {
    const outcome = { success: false };
    await run(() =>
      redeemOnce({
        place: `${userId} ${id}`,
        points: points_required ?? 0,
        type,
        redeem: () => post('redeem-loyalty-points', { rewardTierId: id }),
        loadHistory: async () => (await reloadLoyaltySummary()).transactionHistory,
      }).then(
        () => {
          outcome.success = true;
        },
        () => {
          // Reported. The sheet tells of it.
        },
      ),
    );
    return outcome;
  };

  const finish = ({ redemption_type }: LoyaltyRewardTier) => {
    reloadLoyaltySummary().catch(() => {
      // Reported, and the reward is theirs all the same.
    });
    if (redemption_type === ELoyaltyRedemptionType.CarWash) getWashWalletBalance();
    // Nothing leads back to the button that spends points.
    if (navigation.isFocused()) navigation.dispatch(resetToOnly('RedeemSuccess'));
  };

  const handleRedeemClick = async (tier: LoyaltyRewardTier) => {
    const { success } = await redeem(tier);
    if (success) finish(tier);
    else {
      setContentAndOpenModal(
        <LoyaltyErrorBottomSheet retryAction={() => redeem(tier)} successAction={() => finish(tier)} />,
      );
    }
  };

  return { handleRedeemClick, redeeming: isBusy };
}
