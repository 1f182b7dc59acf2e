import type { CustomerInfo } from '@/attendant/wizard/AttendantWizardContext';

export interface NewCustomer extends CustomerInfo {
  /** The customer wants to hear of offers. */
  receivePromotionTexts?: boolean;
}
