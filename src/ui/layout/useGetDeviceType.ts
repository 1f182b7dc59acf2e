import { useWindowFrame } from './useWindowFrame';

export type DeviceType = ReturnType<typeof getDeviceType>;
type DeviceSize = (typeof DEVICE_SIZES)[number]['size'];

/** What the app's window is like at present: split screen and rotation change it. */
export function useGetDeviceType() {
  const { width, height } = useWindowFrame();
  return getDeviceType(width, height);
}

export function getDeviceType(width: number, height: number) {
  const isPortrait = height >= width;
  const isTablet = isTabletFrame(width, height);
  const order = DEVICE_SIZES.findIndex(({ diagonalBelow }) => Math.hypot(width, height) < diagonalBelow);
  const orderOf = (wanted: DeviceSize) => DEVICE_SIZES.findIndex(({ size }) => size === wanted);

  return {
    isPortrait,
    isLandscape: !isPortrait,
    width,
    height,
    /** No room for large pictures and keys: what people press beside them would be out of view. */
    isLow: height < 700,
    deviceSize: DEVICE_SIZES[order]?.size ?? 'xxl',
    sizeIsAtLeast: (size: DeviceSize) => orderOf(size) >= 0 && order >= orderOf(size),
    sizeIsAtMost: (size: DeviceSize) => order <= orderOf(size),
    isTablet,
    isMobile: !isTablet,
  };
}

function isTabletFrame(width: number, height: number) {
  const diagonalInches = Math.hypot(width / POINTS_PER_INCH, height / POINTS_PER_INCH);
  return diagonalInches >= 7 && width >= 600 && Math.max(width, height) / Math.min(width, height) < 2;
}

const POINTS_PER_INCH = 160;

const DEVICE_SIZES = [
  { size: 'xs', diagonalBelow: 700 },
  { size: 'sm', diagonalBelow: 850 },
  { size: 'md', diagonalBelow: 950 },
  { size: 'lg', diagonalBelow: 1100 },
  { size: 'xl', diagonalBelow: 1300 },
  { size: 'xxl', diagonalBelow: Number.POSITIVE_INFINITY },
] as const;
