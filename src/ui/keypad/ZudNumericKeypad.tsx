import { getSpacing } from '@/ui/layout/getSpacing';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import { ZudKeyboardButton } from './ZudKeyboardButton';

type ZudNumericKeypadProps = {
  onNumberPress: (digit: string) => void;
  onBackspacePress: () => void;
  disabled?: boolean;
};

export function ZudNumericKeypad({ onNumberPress, onBackspacePress, disabled }: ZudNumericKeypadProps) {
  const { isTablet, isLow } = useGetDeviceType();
  const [buttonSize, gap] = isLow ? [12, 2] : [isTablet ? 18 : 14, 4];
  const key = { buttonSize, disabled };
  const drawDigit = (digit: string) => (
    <ZudKeyboardButton key={digit} type="alphaNumeric" value={digit} onPress={onNumberPress} {...key} />
  );

  return (
    <ZudContainer gap={gap}>
      {ROWS.map(digits => (
        <ZudContainer key={digits[0]} flexDirection="row" gap={gap}>
          {digits.map(drawDigit)}
        </ZudContainer>
      ))}
      <ZudContainer flexDirection="row" gap={gap}>
        <ZudSpacer width={getSpacing(key.buttonSize)} />
        {drawDigit('0')}
        <ZudKeyboardButton
          type="icon"
          icon="backspace"
          accessibilityLabel="Delete"
          onPress={onBackspacePress}
          {...key}
        />
      </ZudContainer>
    </ZudContainer>
  );
}

const ROWS = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
];
