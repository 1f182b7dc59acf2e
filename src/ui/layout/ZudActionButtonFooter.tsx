import type { ComponentProps, PropsWithChildren } from 'react';
import { View } from 'react-native';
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
      <View style={{ width: '100%', maxWidth: 600, alignSelf: 'center' }}>
        <ZudActionButtonList {...list} />
      </View>
      <ZudSpacer height={34} />
    </ZudContainer>
  );
}
