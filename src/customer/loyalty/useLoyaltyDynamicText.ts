import type { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import { useLoyaltyContext } from './LoyaltyContext';

/** All texts about points, with the tenant's name for them. */
export function useLoyaltyDynamicText() {
  const text = useConfigurableText();
  const { loyaltyConfig } = useLoyaltyContext();
  const singular = loyaltyConfig?.points_name_singular ?? 'Point';
  const plural = loyaltyConfig?.points_name_plural ?? 'Points';

  const names: Record<string, string> = {
    '[PointsNameSingular]': singular,
    '[PointsNameSingularLowercase]': singular.toLowerCase(),
    '[PointsNamePlural]': plural,
    '[PointsNamePluralLowercase]': plural.toLowerCase(),
  };
  const fillIn = (template: string) => template.replace(/\[\w+\]/g, name => names[name] ?? name);

  const paragraphs = mapValues(MAY_BE_EMPTY, (fallback, name) => fillIn(text(name, fallback, 'mayBeEmpty')));
  // An empty tab says so in its title or below it.
  const getTitle = (name: EConfigurableText, fallback: string, paragraph: string) =>
    fillIn(text(name, fallback, paragraph && 'mayBeEmpty'));

  return {
    ...paragraphs,
    LOYALTY_NO_EXPIRING_POINTS_TITLE: getTitle(
      'LOYALTY_NO_EXPIRING_POINTS_TITLE',
      'No [PointsNamePluralLowercase] to show',
      paragraphs.LOYALTY_NO_EXPIRING_POINTS_BODY,
    ),
    LOYALTY_NO_HISTORY_TITLE: getTitle(
      'LOYALTY_NO_HISTORY_TITLE',
      'No history to show',
      paragraphs.LOYALTY_NO_HISTORY_BODY,
    ),
    ...mapValues(NEVER_EMPTY, (fallback, name) => fillIn(text(name, fallback))),
    ...mapValues(POINTS_NAMES, fillIn),
  };
}

/** For tenants that have no such text. They may have chosen to show none. */
const MAY_BE_EMPTY = {
  LOYALTY_NO_EXPIRING_POINTS_BODY:
    'Once you start earning, your [PointsNameSingularLowercase] expiration dates will be displayed here.',
  LOYALTY_NO_HISTORY_BODY:
    'Once you start earning [PointsNamePluralLowercase], your balance history will be displayed here.',
  LOYALTY_HOME_SCREEN_POINT_LABEL: '[PointsNamePluralLowercase]',
  LOYALTY_HOME_SCREEN_POINT_SINGULAR_LABEL: '[PointsNameSingularLowercase]',
} satisfies Partial<Record<EConfigurableText, string>>;

const NEVER_EMPTY = {
  LOYALTY_EXPIRING_POINTS_TAB: 'Expiring',
  LOYALTY_REDEEM_BUTTON: 'Redeem',
  LOYALTY_REDEEM_SUCCESS_TITLE: 'Reward redeemed!',
  LOYALTY_REDEEM_SUCCESS_BODY: 'Your reward has been successfully redeemed and is now available for use in-app.',
  LOYALTY_REDEEM_SUCCESS_BUTTON: 'Continue',
  LOYALTY_REDEEM_ERROR_TITLE: 'Your reward could not be redeemed',
  LOYALTY_REDEEM_ERROR_BODY: 'An error has occurred while trying to redeem your reward. Please try again.',
  LOYALTY_REDEEM_ERROR_TRY_AGAIN_BUTTON: 'Try again',
  LOYALTY_REDEEM_ERROR_CANCEL_BUTTON: 'Cancel',
  LOYALTY_HOW_IT_WORKS_BANNER: 'How it works',
  LOYALTY_HOW_IT_WORKS_TITLE: 'Earn points, get rewards',
  LOYALTY_HOW_IT_WORKS_BODY:
    'Earn a point for every dollar you spend in the app. As points add up, you can redeem them for rewards.',
  LOYALTY_HOW_IT_WORKS_BUTTON: 'How it works',
  LOYALTY_HOME_SCREEN_CARD_TITLE: 'Your Rewards',
  LOYALTY_HOME_SCREEN_POINTS_EXPIRING: '',
  LOYALTY_HOME_SCREEN_BUTTON: 'View Rewards',
} satisfies Partial<Record<EConfigurableText, string>>;

const POINTS_NAMES = {
  POINTS_NAME_SINGULAR: '[PointsNameSingular]',
  POINTS_NAME_SINGULAR_LOWERCASE: '[PointsNameSingularLowercase]',
  POINTS_NAME_PLURAL: '[PointsNamePlural]',
  POINTS_NAME_PLURAL_LOWERCASE: '[PointsNamePluralLowercase]',
};

function mapValues<Key extends string>(record: Record<Key, string>, map: (value: string, key: Key) => string) {
  const entries = Object.entries<string>(record).map(([key, value]) => [key, map(value, key as Key)]);
  return Object.fromEntries(entries) as Record<Key, string>;
}
