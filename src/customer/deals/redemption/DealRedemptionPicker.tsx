import type { ComponentType } from 'react';
import { EDealType } from '@/common';
import { DevLogger } from '@/core';
import type { Deal } from '@/features/deals/Deal';
import { InAppRedirectDealButton } from './InAppRedirectDealButton';
import { RedeemSubscriptionCoupon } from './RedeemSubscriptionCoupon';
import { RedeemSubscriptionUpgradePromotion } from './RedeemSubscriptionUpgradePromotion';
import { RedeemWashPromotionButton } from './RedeemWashPromotionButton';
import { RedemptionCode } from './RedemptionCode';
import { RedemptionImage } from './RedemptionImage';
import { UrlDealButton } from './UrlDealButton';

export interface RedemptionProps {
  deal: Deal;
  /** Whether the customer has redeemed the deal since they opened it. */
  isRevealed: boolean;
  reveal: () => void;
}

/** The way in which a deal of that type is redeemed. */
export function DealRedemptionPicker(props: RedemptionProps) {
  const type = props.deal.deal_type__c;
  const Redemption = type && REDEMPTIONS[type];
  if (Redemption) return <Redemption {...props} />;
  DevLogger.warn(`"${type}" is not a known deal type`);
  return null;
}

const REDEMPTIONS: Record<EDealType, ComponentType<RedemptionProps>> = {
  [EDealType.Code]: RedemptionCode,
  [EDealType.Image]: RedemptionImage,
  [EDealType.URL]: UrlDealButton,
  [EDealType.SubscriptionPromotion]: RedeemSubscriptionCoupon,
  [EDealType.InAppRedirect]: InAppRedirectDealButton,
  [EDealType.WashPromotion]: RedeemWashPromotionButton,
  [EDealType.SubscriptionUpgradePromotion]: RedeemSubscriptionUpgradePromotion,
};
