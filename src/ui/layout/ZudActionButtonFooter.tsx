import type { ComponentProps, PropsWithChildren } from 'react';
import { ZudActionButtonList } from '@/ui/buttons/ZudActionButtonList';
import { ZudContainer } from './ZudContainer';
import { ZudSpacer } from './ZudSpacer';

/** A footer of buttons, with what stands above them. */
export function ZudActionButtonFooter({
  children,
  ...list
}: PropsWithChildren<ComponentProps<typeof ZudActionButtonList>>) {
  return (
    <ZudContainer
      fullWidth
      backgroundColor="white"
      borderTopWidth={1}
      borderColor="borderGray"
      paddingTop={4}
      paddingHorizontal={4}
      gap={2}
    >
      {children}
      <ZudActionButtonList {...list} />
      <ZudSpacer height={34} />
    </ZudContainer>
  );
}
