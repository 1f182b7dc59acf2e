import { ZudButton } from './ZudButton';
import type { ZudButtonProps } from './ZudButtonBase';

type ZudListItemActionButtonProps = Pick<
  ZudButtonProps,
  'label' | 'onPress' | 'disabled' | 'loading' | 'accessibilityLabel' | 'testID'
>;

export function ZudListItemActionButton(props: ZudListItemActionButtonProps) {
  return <ZudButton {...props} buttonType="filled" colorType="accent" size="sm" />;
}
