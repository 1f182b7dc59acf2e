import { getPrepaidWashPurchaseDisplayError } from '@/common';

/** What both apps say when a purchase of a wash book or of a prepaid plan comes to nothing. */
export const PREPAID_PROMOTION_PURCHASE_ERROR = getPrepaidWashPurchaseDisplayError(undefined).message;
