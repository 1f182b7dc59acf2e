/** For accounts with one plan for a single car. */
export const SINGLE_PLAN_TEXT = 'This account can neither join nor change a plan in the app. Please contact support.';
