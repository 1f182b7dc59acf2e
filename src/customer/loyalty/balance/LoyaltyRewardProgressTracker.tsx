import type { ComponentProps } from 'react';
import { useZudTheme, type ZudColorKey } from '@/core';
import { useLoyaltyContext } from '@/customer/loyalty/LoyaltyContext';
import { ZudProgressTracker } from '@/ui';

/** How far the points have come on the ladder of rewards. */
export function LoyaltyRewardProgressTracker({ type }: { type: keyof typeof LOOKS }) {
  const { colors } = useZudTheme();
  const { loyaltyBalance, rewardTiers = [] } = useLoyaltyContext();
  const { bar, connector, label } = getProgressTrackerColorTypes(type);
  return (
    <ZudProgressTracker
      intervals={rewardTiers.map(({ points_required }) => points_required ?? 0)}
      progress={loyaltyBalance}
      progressBarColorType={bar}
      connectorColor={connector}
      labelColor={label && colors[label]}
    />
  );
}

function getProgressTrackerColorTypes(type: keyof typeof LOOKS) {
  const look: Look | undefined = LOOKS[type];
  if (!look) throw new Error('Invalid loyalty reward tracker type');
  return look;
}

interface Look {
  bar: ComponentProps<typeof ZudProgressTracker>['progressBarColorType'];
  connector: ComponentProps<typeof ZudProgressTracker>['connectorColor'];
  label?: ZudColorKey;
}

const LOOKS = {
  homeScreen: { bar: 'primary', connector: 'accent', label: 'grayDark' },
  rewardBalanceCard: { bar: 'accentPrimary', connector: 'primary' },
} satisfies Record<string, Look>;
