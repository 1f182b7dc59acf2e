import { useFormContext } from 'react-hook-form';
import { ZudScanCodeButton, type ZudScanCodeButtonProps } from './ZudScanCodeButton';

type ZudFormScanCodeButtonProps = Pick<ZudScanCodeButtonProps, 'overlay' | 'testID' | 'accessibilityLabel'> & {
  /** The field that takes the code. */
  inputName: string;
  onScan?: (code: string) => void;
};

/**
 * Scans a code into a field of the form around it, in capitals. The field doesn't count as changed by that: the form's
 * submit button must not ask for a change.
 */
export function ZudFormScanCodeButton({ inputName, onScan, ...button }: ZudFormScanCodeButtonProps) {
  const { setValue, trigger } = useFormContext();
  return (
    <ZudScanCodeButton
      {...button}
      onScan={scanned => {
        const code = scanned.toUpperCase();
        setValue(inputName, code);
        void trigger(inputName);
        onScan?.(code);
      }}
    />
  );
}
