import { ZudButton, type ZudButtonProps, ZudButtonWide } from '@/ui';

export type PriceRowButtonProps = Pick<
  ZudButtonProps,
  'colorType' | 'disabled' | 'iconLeft' | 'label' | 'loading' | 'onPress' | 'testID'
> & {
  /** Whether the button stands by itself, and not in a card with others. */
  soloButton?: boolean;
};

/** Stands where a row will be once there is something to show in it. */
export function PriceRowButton({ soloButton = false, ...button }: PriceRowButtonProps) {
  return soloButton ? (
    <ZudButtonWide {...button} buttonType="outlined" size="md" />
  ) : (
    <ZudButton {...button} buttonType="text" size="sm" />
  );
}
