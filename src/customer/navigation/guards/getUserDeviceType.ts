import { Platform } from 'react-native';
import { EDeviceType } from '@/common';

/** The platform knows no browsers. */
export const getUserDeviceType = () => (Platform.OS === 'ios' ? EDeviceType.iOS : EDeviceType.Android);
