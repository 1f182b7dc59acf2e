/** The washes that the customer has free at a site. */
export interface MemberWashStatuses {
  freeWashes: {
    hasFreeMonthly: boolean;
    hasFreeDaily: boolean;
    hasFreeWash: boolean;
    monthlyWashesRemaining: number;
    dailyWashesRemaining: number;
  };
  freeBonusWashes: { bonusWashRemaining: number; hasFreeBonus: boolean };
}

export const NO_MEMBER_WASH_STATUSES: MemberWashStatuses = {
  freeWashes: {
    hasFreeMonthly: false,
    hasFreeDaily: false,
    hasFreeWash: false,
    monthlyWashesRemaining: 0,
    dailyWashesRemaining: 0,
  },
  freeBonusWashes: { bonusWashRemaining: 0, hasFreeBonus: false },
};
