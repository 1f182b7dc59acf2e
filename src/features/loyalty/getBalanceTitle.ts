import { EConfigurableText } from '@/common';

/** What stands beside a balance of points. */
export function getBalanceTitle(text: (name: EConfigurableText) => string, pointsName: string) {
  return (
    text(EConfigurableText.LoyaltyPointsBalance).replace('[PointsNamePlural]', () => pointsName) ||
    `${pointsName} Balance`
  );
}
