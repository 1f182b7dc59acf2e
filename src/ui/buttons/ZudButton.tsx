import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudButtonBase, type ZudButtonProps } from './ZudButtonBase';

/** A centred button, as wide as its content. */
export function ZudButton(props: ZudButtonProps) {
  return (
    <ZudContainer justifyContent="center" alignItems="center">
      <ZudButtonBase {...props} />
    </ZudContainer>
  );
}
