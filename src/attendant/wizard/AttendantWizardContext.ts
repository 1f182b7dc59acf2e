import { initializeContext } from '@/core';
import type { ECheckoutStatus } from './ECheckoutStatus';
import type { LocationWashType } from './useGetLocationWashTypes';
import type { WashTypePlanConversionMapping } from './useGetWashTypePlanConversionMappings';

/** What has been typed in of somebody who has no account yet. */
export interface CustomerInfo {
  name?: string;
  phoneNumber?: string;
  zipCode?: string;
  email?: string;
}

interface AttendantWizardContextValue {
  customerInfo: CustomerInfo;
  mergeCustomerInfo: (changes: CustomerInfo) => void;
  checkoutStatus: ECheckoutStatus;
  setCheckoutStatus: (status: ECheckoutStatus) => void;
  /** Starts the next sale, for the guest or for the customer of the selected car. */
  resetAttendantWizard: (toGuest: boolean) => void;

  /** What the tenant calls its points. Missing until it's known. */
  pointsName?: string;
  /** Whether staff ask what is mounted on the car. */
  showHasAttachments: boolean;
  washTypePlanConversionMappings?: WashTypePlanConversionMapping[];
  selectedWashTypeConversionMappings: WashTypePlanConversionMapping[];
  loadingWashTypeUpsellMappings: boolean;
  /** By the wash type's external id. */
  locationWashTypes: Record<string, LocationWashType>;
  loadingLocationWashTypes: boolean;
}

export const [AttendantWizardContext, useAttendantWizardContext, AttendantWizardContextProvider] =
  initializeContext<AttendantWizardContextValue>('AttendantWizard');
