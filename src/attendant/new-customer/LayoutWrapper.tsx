import type { PropsWithChildren } from 'react';
import { Keyboard, Pressable } from 'react-native';
import { EkKeyboardAwareScrollView, useGetDeviceType } from '@/ui';

/** The fields of a new customer. They scroll, and a tap beside them closes the keyboard. */
export function LayoutWrapper({ children }: PropsWithChildren) {
  const { isTablet } = useGetDeviceType();
  return (
    <EkKeyboardAwareScrollView extraHeight={0} extraScrollHeight={30} keyboardDismissMode="interactive">
      <Pressable
        accessible={false}
        focusable={false}
        onPress={() => Keyboard.dismiss()}
        style={{ width: '100%', flexGrow: 1, paddingTop: 30, paddingHorizontal: isTablet ? '15%' : '5%' }}
      >
        {children}
      </Pressable>
    </EkKeyboardAwareScrollView>
  );
}
