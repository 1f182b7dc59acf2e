import type { EResponseStatus } from './EResponseStatus';

/** What is told of the change of an account. */
export interface AccountModificationResponse<Data = unknown> {
  message: string;
  status: EResponseStatus;
  additionalData?: Data;
}
