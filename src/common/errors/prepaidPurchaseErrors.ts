import { EErrorId } from './EErrorId';
import { EErrorIdInternal } from './EErrorIdInternal';
import { getError, type PlatformError } from './getError';

/** An error as it is shown to a person. */
export type DisplayError = {
  message: string;
  id: string;
  /** A short title. */
  name?: string;
};

/** What a purchase over a promotion's limit was refused for. */
export type PurchaseLimitData = {
  /** The most units that one customer may buy. */
  purchaseLimit: number;
  /** The units asked for now. */
  currentQuantity: number;
  quantityPreviouslyPurchased: number;
};

/** What to show for a failed purchase of a prepaid promotion, whatever it failed with. */
export function getPrepaidWashPurchaseDisplayError(failure: unknown): DisplayError {
  const error = getError(failure);
  if (error?.id === EErrorId.PrepaidPromotionPurchaseLimit) return handlePrepaidWashLimitExceededError(error);
  return (error && handlePassThroughError(error)) ?? UNKNOWN_PURCHASE_ERROR;
}

export function handlePrepaidWashLimitExceededError(failure: unknown): DisplayError {
  const data = getError(failure, EErrorId.PrepaidPromotionPurchaseLimit)?.data;
  return isPurchaseLimitData(data)
    ? { ...PURCHASE_LIMIT_ERROR, message: getPurchaseLimitErrorMessage(data) }
    : PURCHASE_LIMIT_ERROR;
}

/** The error in the server's own words, if it has any. */
export function handlePassThroughError({ message, id, name }: PlatformError): DisplayError | undefined {
  return message ? { message, id, name } : undefined;
}

/** The text under the quantity field when the server's purchase validation answers without success. */
export function getPrepaidWashPurchaseDisplayValidationMessage(answer: unknown): string {
  return isPurchaseLimitData(answer) ? getPurchaseLimitErrorMessage(answer) : PURCHASE_LIMIT_ERROR.message;
}

export function getPurchaseLimitErrorMessage(data: PurchaseLimitData): string {
  const bought = data.quantityPreviouslyPurchased
    ? `, and you have already bought ${data.quantityPreviouslyPurchased}`
    : '';
  return `You can't buy ${data.currentQuantity}: this promotion is limited to ${data.purchaseLimit} per customer${bought}.`;
}

const PURCHASE_LIMIT_ERROR: DisplayError = {
  message: 'You have exceeded the purchase limit for this promotion.',
  id: EErrorId.PrepaidPromotionPurchaseLimit,
  name: 'Purchase Limit Exceeded',
};

const UNKNOWN_PURCHASE_ERROR: DisplayError = {
  message: 'There was an error trying to process your purchase, please contact an admin for support.',
  id: EErrorIdInternal.Unknown,
  name: 'Unknown Error',
};

function isPurchaseLimitData(value: unknown): value is PurchaseLimitData {
  if (typeof value !== 'object' || value === null) return false;
  const data = value as Partial<Record<keyof PurchaseLimitData, unknown>>;
  return [data.purchaseLimit, data.currentQuantity, data.quantityPreviouslyPurchased].every(
    count => typeof count === 'number' && count !== 0,
  );
}
