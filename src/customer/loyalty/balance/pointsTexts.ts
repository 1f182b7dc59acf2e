import { EConfigurableText } from '@/common';

/** The card keeps its shape, and so can't hold texts of any size. */
export const LARGEST_TEXT = 1.2;

export function capitalize(text: string) {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/** What stands above the balance. */
export function getBalanceTitle(text: (name: EConfigurableText) => string, pointsName: string) {
  return (
    text(EConfigurableText.LoyaltyPointsBalance).replace('[PointsNamePlural]', () => pointsName) ||
    `${pointsName} Balance`
  );
}
