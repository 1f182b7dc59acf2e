import * as Device from 'expo-device';

export const isEmulator = !Device.isDevice;
