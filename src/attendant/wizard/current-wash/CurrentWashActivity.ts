import type { ECodeType } from '@/common';
import type { WashCode } from '@/features/activity/WashCode';

/** The wash that a car has got for this visit. */
export interface CurrentWashActivity {
  id: number;
  external_id__c: string;
  /** The page of its receipt. */
  stripe_invoice_url?: string | null;
  code?: WashCode | null;
  location?: { code_type__c?: ECodeType | null } | null;
}
