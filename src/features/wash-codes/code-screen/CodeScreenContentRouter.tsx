import type { ReactElement } from 'react';
import type { WashCode } from '@/features/activity/WashCode';
import { ButtonDisplayControl } from '@/features/wash-codes/buttons/ButtonDisplayControl';
import { CodeScreenContent } from './CodeScreenContent';
import { CodeScreenContentLayout } from './CodeScreenLayout';

export interface CodeScreenContentProps {
  /** Opens the scanner for a code on the site's kiosk. */
  goToReverseScanScreen: (code: WashCode) => void;
  /** For an app that adds to what one can do with a code. */
  buttons?: ReactElement;
}

/** All that a code screen shows, inside of its `CodeScreenProvider`. */
export function CodeScreenContentRouter({ buttons, ...content }: CodeScreenContentProps) {
  return (
    <CodeScreenContentLayout>
      <CodeScreenContent {...content} buttons={buttons ?? <ButtonDisplayControl />} />
    </CodeScreenContentLayout>
  );
}
