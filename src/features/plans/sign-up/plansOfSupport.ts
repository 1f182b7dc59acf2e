/** For accounts with one plan for a single car. */
export const SINGLE_PLAN_TEXT = 'This account can neither join nor change a plan in the app. Please contact support.';

export const FLEET_PLAN_TEXT = 'The plans of a fleet are arranged with us. Please contact support.';
