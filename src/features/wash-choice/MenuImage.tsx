import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useGetImageHeight, ZudImage } from '@/ui';

/** A picture from the tenant's menu, as wide as its place. Children lie over it. */
export function MenuImage({
  uri,
  fallback,
  children,
}: PropsWithChildren<{ uri?: string | null; fallback: ReactNode }>) {
  const heightToWidth = useGetImageHeight(uri, 1) ?? USUAL_HEIGHT_TO_WIDTH;
  const [missingUri, setMissingUri] = useState<string>();

  // At the lane the connection may be poor, and what has no picture must still be for sale.
  if (!uri || uri === missingUri) return fallback;
  return (
    <View style={{ flex: 1 }}>
      <ZudImage uri={uri} aspectRatio={1 / heightToWidth} onLoadError={() => setMissingUri(uri)} />
      {children}
    </View>
  );
}

const USUAL_HEIGHT_TO_WIDTH = 0.3;
