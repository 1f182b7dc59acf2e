import type { AccountContextRecord } from '@/core';
import type { AccountModificationResponse } from './AccountModificationResponse';
import { EResponseStatus } from './EResponseStatus';

export const DEFAULT_ERROR =
  'Something went wrong when trying to create or update your subscription. Please contact support if this issue persists';

export function getAccountModificationDefaultResponse(changed?: AccountContextRecord): AccountModificationResponse {
  return changed
    ? { message: 'Success', status: EResponseStatus.Success }
    : { message: DEFAULT_ERROR, status: EResponseStatus.Error };
}
