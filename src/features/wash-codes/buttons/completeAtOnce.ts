/** For apps that print nothing. */
export const completeAtOnce = (complete: () => unknown) => complete();
