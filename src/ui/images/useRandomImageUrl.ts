import { useEffect, useState } from 'react';
import { type EImageCategory, getRandomIndex } from '@/common';
import { DevLogger, useZudThemeContext } from '@/core';

/** One of the tenant's images of a category, the same for as long as the screen stands. */
export function useRandomImageUrl(category: `${EImageCategory}`) {
  const { images } = useZudThemeContext();
  // Drawn before it is known how many images there are: their number changes when the theme does.
  const [lot] = useState(() => getRandomIndex(1_000_000));

  const ofCategory = Object.values(images).filter(image => image?.categories.some(({ name }) => name === category));
  const isMissing = ofCategory.length === 0;
  useEffect(() => {
    if (isMissing) DevLogger.warn(`Image category (${category}) not handled`);
  }, [isMissing, category]);

  return ofCategory[lot % ofCategory.length]?.uri;
}
