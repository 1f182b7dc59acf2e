import type { CustomerInfo } from '@/attendant/wizard/AttendantWizardContext';

export interface NewCustomer extends CustomerInfo {
  /** They want to hear of offers. */
  receivePromotionTexts?: boolean;
}
