import { KeptList } from '@/core';
import type { UnredeemedPromotion } from './useGetUnredeemedPromotiuons';

/** A code on its way to the server, or whose answer the customer hasn't read. */
export interface SentCode {
  /** Of the customer with the code. */
  id: string;
  /** What the customer had before, by `getPromotionKey`. Missing where that couldn't be loaded. */
  known?: string[];
}

/** Outlasts the app: the server refuses a code that has served already, also to whom it has served. */
export const sentCodes = new KeptList<SentCode>('SENT_PROMOTION_CODES', ({ id }) => id);

export const getPromotionKey = ({ type, id }: UnredeemedPromotion) => [type, id].join();
