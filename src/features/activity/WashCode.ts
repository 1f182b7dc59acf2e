import type { EWashTypeServices } from '@/common';

/** What the customer shows or scans at the site to get a wash. */
export interface WashCode {
  /** Every call about the code names it by this. */
  external_id__c: string;
  /** The code as it was issued. */
  name: string;
  /** Encoded in the symbol in the place of `name`. */
  scan_code_override?: string | null;
  /** Made for this one wash. Its text isn't shown below the symbol. */
  is_dynamic_code?: boolean | null;
  wash_type?: {
    name?: string | null;
    display_name?: string | null;
    service__c?: EWashTypeServices | null;
    /** In dollars. */
    price__c?: number | null;
  } | null;
  createddate?: string | null;
  stripe_invoice_id?: string | null;
}
