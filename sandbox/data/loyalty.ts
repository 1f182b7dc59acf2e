import { ELoyaltyRedemptionType, ELoyaltyTransactionCategory, ETransactionTypeKey } from '@/common';
import type { LoyaltyRewardTier } from '@/customer/loyalty/LoyaltyRewardTier';
import type { LoyaltyTransaction } from '@/customer/loyalty/LoyaltySummary';
import { inDays } from './inDays';

/** A reward, and what the customer gets by it: money for the wallet, or a wash. */
export type SandboxReward = { tier: LoyaltyRewardTier; cents?: number; washTypeId?: number };

export type SandboxPoints = LoyaltyTransaction & { id: number; userId: string };

/** The family has collected 450 points. */
export function createLoyalty() {
  return { rewards: createRewards(), transactions: createTransactions() };
}

function createRewards(): SandboxReward[] {
  const { CarWash, Credit } = ELoyaltyRedemptionType;
  return [
    {
      cents: 500,
      tier: {
        id: 1,
        points_required: 100,
        display_name: '$5 for Your Wallet',
        redeemed_title: '$5 Credit',
        redemption_option_icon_image: 'sandbox://images/brand/GiftCards.svg',
        redemption_option_main_image: 'sandbox://images/site/2.svg',
        reward_description: 'Five dollars for your next wash, or for whatever else you buy in the app.',
        redemption_type: Credit,
      },
    },
    {
      washTypeId: 2,
      tier: {
        id: 2,
        points_required: 250,
        display_name: 'A Wash on Us',
        redeemed_title: 'Free Wash',
        redemption_option_icon_image: 'sandbox://images/brand/WashClean.svg',
        redemption_option_main_image: 'sandbox://images/site/3.svg',
        reward_description: 'It waits in your wash wallet until you are at one of our sites.',
        redemption_type: CarWash,
      },
    },
    {
      washTypeId: 4,
      tier: {
        id: 3,
        points_required: 500,
        display_name: 'Our Best Wash',
        redeemed_title: 'Our Best Wash',
        redemption_option_icon_image: 'sandbox://images/brand/Trophy.svg',
        redemption_option_main_image: 'sandbox://images/site/1.svg',
        reward_description: 'Everything that our tunnel can do for your car.',
        redemption_type: CarWash,
      },
    },
  ];
}

function createTransactions(): SandboxPoints[] {
  const { ManuallyIncreased, Redeemed, Won } = ELoyaltyTransactionCategory;
  return [
    earned(1, 400, 90, { expiration_date: inDays(-35), points_remaining: 30 }),
    earned(2, 340, 200, { expiration_date: inDays(25), points_remaining: 60 }, ETransactionTypeKey.PrepaidSubscription),
    { ...earned(3, 70, 40), category: ManuallyIncreased },
    {
      ...earned(4, 40, -100, { points_remaining: null, credit_amount: 500 }),
      category: Redeemed,
      rewardTier: { redemption_type: ELoyaltyRedemptionType.Credit },
    },
    { ...earned(5, 20, 50, { expiration_date: inDays(10) }), category: Won },
    earned(6, 3, 180, { expiration_date: inDays(362) }),
    earned(7, 1, 120, { expiration_date: inDays(364), invoice: null }),
  ];
}

function earned(
  id: number,
  daysAgo: number,
  points: number,
  more?: Partial<SandboxPoints>,
  invoice_type = ETransactionTypeKey.OnSiteWash,
): SandboxPoints {
  return {
    id,
    userId: 'user-family',
    created: inDays(-daysAgo),
    adjustment_amount: points,
    category: ELoyaltyTransactionCategory.Earned,
    points_remaining: points,
    invoice: { invoice_type },
    ...more,
  };
}
