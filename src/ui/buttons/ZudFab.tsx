import { ZudIconButton, type ZudIconButtonProps } from './ZudIconButton';

/** An icon button that floats above the screen; `positionLocation` says where. */
export function ZudFab(props: ZudIconButtonProps) {
  return <ZudIconButton {...props} position="absolute" showShadow />;
}
