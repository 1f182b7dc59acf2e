import { ZudContainer, ZudNoteCard } from '@/ui';

/** For balances that are still those of before. Whoever has just moved cash would else move it again. */
export const OutdatedNote = ({ retry }: { retry: () => unknown }) => (
  <ZudContainer padding={4} paddingBottom={0}>
    <ZudNoteCard
      colorType="warning"
      icon="alert"
      body="The balance could not be loaded. What you see may be out of date."
      callToAction={{ message: 'Try again', action: retry }}
    />
  </ZudContainer>
);
