import { useEffect, useState } from 'react';
import { Image, type ImageProps, type ImageSourcePropType, View } from 'react-native';
import { useLatestRequest } from '@/core/state/useLatestRequest';
import { getImageSize, type ImageSize } from '@/sdk/image-size';
import { getAssetSize } from '@/sdk/image-size/getAssetSize';

type EkAutoScaledImageProps = Omit<ImageProps, 'width' | 'height'> & {
  source: ImageSourcePropType;
  width?: number;
  height?: number;
};

/** An image in its natural proportions: of the given width or height, else as wide as its container. */
export function EkAutoScaledImage({ width, height, source, style, ...props }: EkAutoScaledImageProps) {
  const naturalSize = useNaturalSize(source);
  const [available, setAvailable] = useState(0);

  if (!width && !height && !(naturalSize && available)) {
    return <View style={{ width: '100%' }} onLayout={event => setAvailable(event.nativeEvent.layout.width)} />;
  }

  const size = naturalSize ? scale(naturalSize, { width, height, available }) : { width, height };
  return <Image {...props} source={source} style={[size, style]} />;
}

function scale(natural: ImageSize, wanted: { width?: number; height?: number; available: number }) {
  if (!wanted.width && wanted.height) {
    return { width: (wanted.height * natural.width) / natural.height, height: wanted.height };
  }
  const width = wanted.width || wanted.available;
  return { width, height: (width * natural.height) / natural.width };
}

const ATTEMPTS = 3;

function useNaturalSize(source: ImageSourcePropType) {
  const [measured, setMeasured] = useState<ImageSize>();
  // An image of the build says its size itself. Measured, it would move what stands below it under somebody's finger.
  const ownSize = getOwnSize(source);
  // Callers write `{ uri }` in place, which makes a new record at every render.
  const address = ownSize || typeof source === 'number' ? undefined : [source].flat()[0]?.uri;
  const requests = useLatestRequest(address);

  useEffect(() => {
    if (!address) return;
    const isLatest = requests.begin();
    measure(address).then(size => isLatest() && setMeasured(size));
  }, [address, requests]);

  return ownSize ?? measured;
}

function getOwnSize(source: ImageSourcePropType): ImageSize | undefined {
  const { width, height } = typeof source === 'number' ? getAssetSize(source) : ([source].flat()[0] ?? {});
  return width && height ? { width, height } : undefined;
}

async function measure(address: string, attempts = ATTEMPTS): Promise<ImageSize | undefined> {
  try {
    return await getImageSize(address);
  } catch {
    // The image then keeps the size that it was given: it shows nothing, or what the device has kept of it.
    return attempts > 1 ? measure(address, attempts - 1) : undefined;
  }
}
