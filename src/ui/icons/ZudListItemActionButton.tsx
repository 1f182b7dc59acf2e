import { ZudButton } from '@/ui/buttons/ZudButton';
import type { ZudButtonProps } from '@/ui/buttons/ZudButtonBase';

type ZudListItemActionButtonProps = Pick<ZudButtonProps, 'label' | 'onPress' | 'disabled' | 'loading' | 'testID'>;

export function ZudListItemActionButton(props: ZudListItemActionButtonProps) {
  return <ZudButton {...props} buttonType="filled" colorType="accent" size="sm" />;
}
