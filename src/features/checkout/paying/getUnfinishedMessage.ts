/** What people read who have paid, and don't have yet what they have paid for. */
export const getUnfinishedMessage = (goods: string) =>
  `Your payment went through, but we could not finish your ${goods}. Please try again. You will not be charged again.`;
