import { EUserType } from '@/attendant/sessions/sessionUserType';
import type { ZudColorType } from '@/ui';

interface PillStyles {
  pillColor: ZudColorType;
  pillText: string;
  iconLeft?: string;
}

/** How a kind of customer is marked. */
export function getUserTypePillStyles(userType?: EUserType, planName?: string | null): PillStyles {
  const styles = PILL_STYLES[userType ?? EUserType.Retail] ?? PILL_STYLES[EUserType.Retail];
  return userType === EUserType.Member && planName ? { ...styles, pillText: planName } : styles;
}

const ALERT = 'alert-circle';

const PILL_STYLES: Record<EUserType, PillStyles> = {
  [EUserType.FirstTime]: { pillColor: 'accent', pillText: 'FIRST TIME' },
  [EUserType.Legacy]: { pillColor: 'warning', pillText: 'Legacy Member', iconLeft: ALERT },
  [EUserType.Member]: { pillColor: 'primary', pillText: 'MEMBER' },
  [EUserType.Guest]: { pillColor: 'info', pillText: 'GUEST' },
  [EUserType.Retail]: { pillColor: 'success', pillText: 'RETAIL' },
  [EUserType.Blocked]: { pillColor: 'error', pillText: 'BLOCKED', iconLeft: ALERT },
  [EUserType.Suspicious]: { pillColor: 'error', pillText: 'SUSPICIOUS USER', iconLeft: ALERT },
  [EUserType.Unpaid]: { pillColor: 'error', pillText: 'UNPAID', iconLeft: ALERT },
};
