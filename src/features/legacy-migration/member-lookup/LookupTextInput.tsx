import { ZudFormTextInput, type ZudFormTextInputProps } from '@/ui';
import type { SetFormValue } from './SetFormValue';
import { useClearValueOnUnFocus } from './useClearValueOnUnFocus';

export interface LookupInputProps {
  inputName: string;
  onChange: SetFormValue;
  defaultValue?: string;
  onScanPress?: () => void;
}

type LookupTextInputProps = Pick<LookupInputProps, 'inputName' | 'onChange'> &
  Pick<ZudFormTextInputProps, 'label' | 'defaultValue' | 'rules'> & {
    icon: string;
    /** For numbers that are known in capitals only. */
    isUpperCase?: boolean;
  };

/** What a member is looked for by. It can be emptied with one press, and is never left behind. */
export function LookupTextInput({ inputName, onChange, icon, isUpperCase = false, ...input }: LookupTextInputProps) {
  useClearValueOnUnFocus(onChange, inputName);

  return (
    <ZudFormTextInput
      name={inputName}
      {...input}
      iconLeft={{ name: icon }}
      iconRight={{ name: 'close', accessibilityLabel: 'Clear', onPress: () => onChange(inputName, '') }}
      {...(isUpperCase && { autoCapitalize: 'characters', formatValue: toUpperCase })}
    />
  );
}

const toUpperCase = (text: string) => text.toUpperCase();
