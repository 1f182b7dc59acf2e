import type { ComponentType } from 'react';
import { EkSwiper } from './EkSwiper';

type EkPageSwiperProps = { pages: readonly ComponentType[]; isModal?: boolean; testID?: string };

/** An `EkSwiper` whose pages are components of their own. */
export function EkPageSwiper({ pages, ...swiper }: EkPageSwiperProps) {
  return <EkSwiper items={pages} renderItem={Page => <Page />} {...swiper} />;
}
