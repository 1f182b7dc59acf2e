import { useFormContext } from 'react-hook-form';
import type { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';

/** What the form of a lookup holds. The fields of the ways that aren't chosen are missing; an empty one may be null. */
export interface MemberLookupFormValues {
  type: EMemberLookupType;
  licensePlateNumber?: string | null;
  licensePlateState?: string | null;
  rfid?: string | null;
  userInfo?: string | null;
}

export const useMigrateMemberLookupForm = () => useFormContext<MemberLookupFormValues>();
