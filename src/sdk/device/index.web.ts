/** A browser tells next to nothing of the device, and that in a text which takes long to read. */
export const isEmulator = false;
export const deviceName = undefined;
export const deviceBrand = undefined;
export const deviceModel = undefined;
export const deviceOsVersion = undefined;
