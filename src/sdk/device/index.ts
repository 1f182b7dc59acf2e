import * as Device from 'expo-device';

export const isEmulator = !Device.isDevice;

/** As its owner calls it. */
export const deviceName = Device.deviceName;

/** Such as "Apple", "iPhone 15" and "18.1". Browsers don't tell all of them. */
export const deviceBrand = Device.brand ?? undefined;
export const deviceModel = Device.modelName ?? undefined;
export const deviceOsVersion = Device.osVersion ?? undefined;
