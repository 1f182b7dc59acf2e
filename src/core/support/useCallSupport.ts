import { useBrandingContext } from '@/core/theme/BrandingContext';
import { openContactLink } from './openContactLink';

/** Dials the tenant's support; nothing when the tenant has no number for it. */
export function useCallSupport() {
  const phoneNumber = useBrandingContext().info?.support_phone_number__c;
  return phoneNumber ? () => openContactLink(`tel://+1${phoneNumber}`) : undefined;
}
