import type { ComponentType } from 'react';
import { EkSwiper } from './EkSwiper';

/** An `EkSwiper` whose pages are components of their own. */
export function EkPageSwiper({ pages, isModal }: { pages: readonly ComponentType[]; isModal?: boolean }) {
  return <EkSwiper items={pages} renderItem={Page => <Page />} isModal={isModal} />;
}
