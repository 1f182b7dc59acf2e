/** For apps that print nothing. */
export const completeAtOnce = (complete: () => unknown) => complete();

export const COMPLETION_FAILED = 'We could not complete your wash. Please try again.';
