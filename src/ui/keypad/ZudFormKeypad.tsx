import { useFormContext } from 'react-hook-form';
import { View } from 'react-native';
import { useOneAtATime } from '@/ui/buttons/useOneAtATime';
import { useFormField } from '@/ui/form/useFormField';
import { ZudHelperText } from '@/ui/inputs/ZudHelperText';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudNumericKeypad } from './ZudNumericKeypad';
import { ZudPinStatusIndicators } from './ZudPinStatusIndicators';

type ZudFormKeypadProps = {
  name: string;
  /** The length of the PIN. The last digit submits it. */
  nodeLength: number;
  onSubmit: (pin: string) => Promise<ZudKeypadSubmitResult>;
};

export type ZudKeypadSubmitResult = { success: boolean; errorMessage?: string };

export function ZudFormKeypad({ name, nodeLength, onSubmit }: ZudFormKeypadProps) {
  const { getValues, setError, resetField } = useFormContext();
  const { value, onChange, frame } = useFormField<string>({ name, defaultValue: '' });
  const { isBusy, run } = useOneAtATime();
  // Asked of the form, because a second key may be pressed before the first is drawn.
  const getPin = (): string => getValues(name) ?? '';

  const pressDigit = (digit: string) => {
    const pin = getPin() + digit;
    if (pin.length > nodeLength) return;
    onChange(pin);
    if (pin.length === nodeLength) run(() => submit(pin));
  };

  const submit = async (pin: string) => {
    const { success, errorMessage } = await onSubmit(pin);
    if (success) return;
    setError(name, { message: errorMessage });
    resetField(name, { defaultValue: '', keepError: true });
  };

  return (
    <ZudContainer alignItems="center">
      <ZudPinStatusIndicators totalNodes={nodeLength} filledNodes={value?.length ?? 0} />
      {/* Keeps its place without a message, so that the keys never move away from a finger. */}
      <View style={{ minHeight: 44, justifyContent: 'center' }}>
        {frame.helperText && <ZudHelperText message={frame.helperText} type="error" />}
      </View>
      <ZudNumericKeypad
        onNumberPress={pressDigit}
        onBackspacePress={() => onChange(getPin().slice(0, -1))}
        disabled={isBusy}
      />
    </ZudContainer>
  );
}
