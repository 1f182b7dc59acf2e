import { ZudNoteCard } from '@/ui';

/** For a checkout whose payment went through, while the buyer has yet to get what they have paid for. */
export const PaidNote = () => (
  <ZudNoteCard icon="check-circle" header="Your payment went through" body="You will not be charged again." />
);
