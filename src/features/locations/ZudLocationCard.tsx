import { memo } from 'react';
import { ZudLocationInfo } from './ZudLocationInfo';

export const ZudLocationCard = ZudLocationInfo;

/** For lists, which draw their rows outside the compiler's reach. */
export const MemoizedZudLocationCard = memo(ZudLocationCard);
