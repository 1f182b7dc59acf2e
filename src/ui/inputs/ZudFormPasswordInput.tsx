import { type ReactNode, useState } from 'react';
import { useWatch } from 'react-hook-form';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudFormTextInput, type ZudFormTextInputProps } from './ZudFormTextInput';

export type ZudFormPasswordInputProps = Omit<
  ZudFormTextInputProps,
  'secureTextEntry' | 'autoCapitalize' | 'iconRight'
> & {
  /** What stands below the field, given the password typed so far. */
  children?: (password: string) => ReactNode;
};

export function ZudFormPasswordInput({ children, ...props }: ZudFormPasswordInputProps) {
  const [isHidden, setIsHidden] = useState(true);
  const password: string | null | undefined = useWatch({ name: props.name });

  return (
    <ZudContainer fullWidth gap={3}>
      <ZudFormTextInput
        // iPhones would else turn ' and -- of a shown password into ’ and —.
        keyboardType="ascii-capable"
        {...props}
        secureTextEntry={isHidden}
        autoCapitalize="none"
        iconRight={{
          name: isHidden ? 'eye-off' : 'eye',
          color: 'primary',
          onPress: () => setIsHidden(!isHidden),
          accessibilityLabel: isHidden ? 'Show password' : 'Hide password',
        }}
      />
      {children?.(password ?? '')}
    </ZudContainer>
  );
}
