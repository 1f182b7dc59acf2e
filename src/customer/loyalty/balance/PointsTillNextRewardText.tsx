import { Fragment } from 'react';
import { EConfigurableText } from '@/common';
import { useConfigurableText, useZudTheme } from '@/core';
import type { LoyaltyRewardTier } from '@/customer/loyalty/LoyaltyRewardTier';
import { EkText } from '@/ui';
import { getPointsTillNextReward } from './getPointsTillNextReward';
import { capitalize, LARGEST_TEXT } from './pointsTexts';

interface PointsTillNextRewardTextProps {
  loyaltyBalance: number;
  rewardTiers?: LoyaltyRewardTier[];
  pointsNamePlural: string;
  pointsNameSingular: string;
  pointsFontColor?: string | null;
  autoCapitalizePointsName: boolean;
}

/** How far it is to the next reward. Nothing when the customer can have them all. */
export function PointsTillNextRewardText({
  loyaltyBalance,
  rewardTiers,
  pointsNamePlural,
  pointsNameSingular,
  pointsFontColor,
  autoCapitalizePointsName,
}: PointsTillNextRewardTextProps) {
  const { colors } = useZudTheme();
  const tenantText = useConfigurableText()(EConfigurableText.LoyaltyNextReward);

  const points = getPointsTillNextReward(rewardTiers, loyaltyBalance);
  if (points === 0) return null;
  const name = points > 1 ? pointsNamePlural : pointsNameSingular;
  const pointsName = autoCapitalizePointsName ? capitalize(name) : name;

  if (tenantText && tenantText !== BUILT_IN_TEXT) {
    return <DynamicNextRewardMessage text={tenantText} points={points} pointsName={pointsName} />;
  }
  return (
    <>
      <EkText.Bold size={16} maxFontSizeMultiplier={LARGEST_TEXT} style={{ color: colors.white }}>
        Only{' '}
        <EkText.Bold style={{ color: pointsFontColor || colors.accentLight }}>{points.toLocaleString()}</EkText.Bold>
        {` more ${pointsName}`}
      </EkText.Bold>
      <EkText size={14} maxFontSizeMultiplier={LARGEST_TEXT} style={{ color: colors.grayLight }}>
        for your next reward!
      </EkText>
    </>
  );
}

const BUILT_IN_TEXT = 'Only [Points] more [PointsName] for your next reward!';

function DynamicNextRewardMessage({ text, points, pointsName }: { text: string; points: number; pointsName: string }) {
  const { colors } = useZudTheme();
  const pieces = text.replace('[PointsName]', () => pointsName).split('[Points]');
  return (
    <EkText.Bold
      size={16}
      numberOfLines={2}
      adjustsFontSizeToFit
      maxFontSizeMultiplier={LARGEST_TEXT}
      style={{ color: colors.white }}
    >
      {pieces.map((piece, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text keep their places
        <Fragment key={index}>
          {index > 0 && (
            <EkText.Bold size={16} style={{ color: colors.accentLight }}>
              {points}
            </EkText.Bold>
          )}
          {piece}
        </Fragment>
      ))}
    </EkText.Bold>
  );
}
