import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudButton } from './ZudButton';
import { ZudButtonWide } from './ZudButtonWide';

export type ZudSelectableButtonProps = {
  label: string;
  onPress?: () => void;
  isSelected?: boolean;
  disabled?: boolean;
  isWide?: boolean;
};

export function ZudSelectableButton({ isSelected = false, isWide = true, ...props }: ZudSelectableButtonProps) {
  const look = isSelected
    ? ({ buttonType: 'filled', colorType: 'accent' } as const)
    : ({ buttonType: 'outlined', colorType: 'primary' } as const);

  return isWide ? (
    <ZudContainer flex={1} fullWidth>
      <ZudButtonWide {...props} {...look} size="md" selected={isSelected} />
    </ZudContainer>
  ) : (
    <ZudButton {...props} {...look} size="md" selected={isSelected} />
  );
}
