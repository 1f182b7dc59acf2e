import type { MobileUser } from '@/core/identity/MobileUser';
import { initializeContext } from '@/core/state/initializeContext';

/** Whom support hears from. */
export type NeedsAssistanceUser = Pick<MobileUser, 'name' | 'email__c' | 'phone_number__c'>;

/** Why someone turns to support instead of cancelling a membership in the app. */
export interface CancellationSupportData {
  reason: string;
  comments?: string;
}

interface NeedsAssistanceContextValue {
  needsAssistanceUser?: NeedsAssistanceUser;
  setNeedsAssistanceUser: (user?: NeedsAssistanceUser) => void;
  cancellationSupportData?: CancellationSupportData;
  setCancellationSupportData: (data?: CancellationSupportData) => void;
}

export const [NeedsAssistanceContext, useNeedsAssistanceContext, NeedsAssistanceContextProvider] =
  initializeContext<NeedsAssistanceContextValue>('Needs Assistance Context');
