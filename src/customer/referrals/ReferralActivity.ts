/** A friend who has signed up with the customer's code. */
export interface ReferralActivity {
  id: number | string;
  referee?: { name?: string | null } | null;
  createddate: string;
  /** In dollars. */
  discount__c?: number | null;
}
