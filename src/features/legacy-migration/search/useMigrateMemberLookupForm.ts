import { useFormContext } from 'react-hook-form';
import type { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';

/** What the form of a lookup holds. The fields of the ways that aren't chosen are missing. */
export interface MemberLookupFormValues {
  type: EMemberLookupType;
  licensePlateNumber?: string;
  licensePlateState?: string | null;
  rfid?: string;
  userInfo?: string;
}

export const useMigrateMemberLookupForm = () => useFormContext<MemberLookupFormValues>();
