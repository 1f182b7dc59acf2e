import { EkButton, type EkButtonProps } from './EkButton';

/** Shares the width of a row with its neighbours. */
export function EkFlexButton({ style, ...props }: EkButtonProps) {
  return <EkButton {...props} style={[{ flex: 1 }, style]} />;
}
