import {
  EEndpointType,
  type EPromoCodeValidationStatus,
  type ESubscriptionSource,
  type StripePromotionCode,
} from '@/common';
import { useApi } from '@/core';
import type { PromotionDetails } from './PromoCodeValidationResult';

export enum EValidateCouponType {
  NewSubscription = 'NEW_SUBSCRIPTION',
  ExistingSubscription = 'EXISTING_SUBSCRIPTION',
  PayPerWash = 'PAY_PER_WASH',
}

interface CodeRequest {
  codeName: string;
  /** In cents. */
  subtotal: number;
  tunnelSessionId?: number | string | null;
}

export interface PayPerWashCodeRequest extends CodeRequest {
  type: `${EValidateCouponType.PayPerWash}`;
  washTypeId: number | null;
  addOnIds: number[];
  locationId: string | null;
  vehicleId: number | null;
}

export interface NewSubscriptionCodeRequest extends CodeRequest {
  type: `${EValidateCouponType.NewSubscription}`;
  priceId: number;
  vehicleId: number | null;
  source: ESubscriptionSource;
  locationId: string | null;
}

export interface ExistingSubscriptionCodeRequest extends CodeRequest {
  type: `${EValidateCouponType.ExistingSubscription}`;
  priceId: number;
  subscriptionId: string;
  dealCode?: string;
}

export type SubscriptionCodeRequest = NewSubscriptionCodeRequest | ExistingSubscriptionCodeRequest;
export type PromoCodeRequest = PayPerWashCodeRequest | SubscriptionCodeRequest;

export interface PromoCodeVerdict {
  promoCode?: StripePromotionCode | null;
  status: EPromoCodeValidationStatus;
}

export interface SubscriptionPromoCodeVerdict {
  result?: PromoCodeVerdict;
  promotionDetails?: PromotionDetails | null;
}

export function usePromoCodeValidationApi() {
  const { post } = useApi(EEndpointType.User, 'promo-code');

  return {
    validatePayPerWash: (request: PayPerWashCodeRequest) =>
      post<PromoCodeVerdict | undefined>('validate-pay-per-wash', request),
    validateNewSubscriptionCoupon: (request: NewSubscriptionCodeRequest) =>
      post<SubscriptionPromoCodeVerdict | undefined>('validate-new-subscription', request),
    validateExistingSubscriptionCoupon: (request: ExistingSubscriptionCodeRequest) =>
      post<SubscriptionPromoCodeVerdict | undefined>('validate-existing-subscription', request),
  };
}
