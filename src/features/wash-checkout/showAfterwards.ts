/**
 * Whoever waits for a checkout may close a loading modal when it ends, and would close with it what the checkout itself
 * has to say. So that comes in the next turn.
 */
export function showAfterwards(show: () => void) {
  setTimeout(show, 0);
}
