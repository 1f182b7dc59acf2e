/** Shown beside what was typed, which can be sent again as it is. */
export const SIGN_IN_OUT_OF_REACH =
  'The sign-in service could not be reached. Please check your connection and try again.';
