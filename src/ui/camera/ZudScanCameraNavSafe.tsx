import { useIsFocused } from '@react-navigation/native';
import { ZudScanCamera, type ZudScanCameraProps } from './ZudScanCamera';

export type ZudScanCameraNavSafeProps = Omit<ZudScanCameraProps, 'isFocused'>;

/** The scanner of a screen, off while another screen lies over that one. */
export function ZudScanCameraNavSafe(props: ZudScanCameraNavSafeProps) {
  return <ZudScanCamera {...props} isFocused={useIsFocused()} />;
}
