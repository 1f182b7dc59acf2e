import { EUserType } from '@/attendant/sessions/sessionUserType';
import type { ZudColorType } from '@/ui';

/** How the cards of a customer are headed. */
export interface CustomerDetailsConfig {
  textLeft: string;
  backgroundColor: ZudColorType;
}

export function getCustomerDetailsConfig(userType?: EUserType, planName?: string | null): CustomerDetailsConfig {
  const config = CONFIGS[userType ?? EUserType.Retail] ?? RETAIL;
  return userType === EUserType.Member && planName ? { ...config, textLeft: planName } : config;
}

const RETAIL: CustomerDetailsConfig = { textLeft: 'RETAIL', backgroundColor: 'success' };

const CONFIGS: Record<EUserType, CustomerDetailsConfig> = {
  [EUserType.Guest]: { textLeft: 'GUEST', backgroundColor: 'info' },
  [EUserType.Member]: { textLeft: 'MEMBER', backgroundColor: 'primary' },
  [EUserType.Legacy]: { textLeft: 'LEGACY MEMBER', backgroundColor: 'warning' },
  [EUserType.FirstTime]: { textLeft: 'FIRST TIME', backgroundColor: 'accent' },
  [EUserType.Retail]: RETAIL,
  [EUserType.Blocked]: { textLeft: 'BLOCKED', backgroundColor: 'error' },
  [EUserType.Suspicious]: { textLeft: 'SUSPICIOUS USER', backgroundColor: 'error' },
  [EUserType.Unpaid]: RETAIL,
};
