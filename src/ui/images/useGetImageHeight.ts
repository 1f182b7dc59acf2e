import { useEffect, useState } from 'react';
import { useLatestRequest } from '@/core';
import { getImageSize } from '@/sdk/image-size';

/** The height at which an image of that width keeps its proportions; none until its size is known. */
export function useGetImageHeight(uri: string | null | undefined, width: number) {
  const [proportion, setProportion] = useState<number>();
  const requests = useLatestRequest(uri);

  useEffect(() => {
    if (!uri) return;
    const isLatest = requests.begin();
    getImageSize(uri).then(
      size => isLatest() && setProportion(size.height / size.width),
      // The caller's own height stays, and the image itself shows that it can't be loaded.
      () => {},
    );
  }, [uri, requests]);

  return proportion && proportion * width;
}
