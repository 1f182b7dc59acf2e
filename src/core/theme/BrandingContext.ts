import { initializeContext } from '@/core/state/initializeContext';
import type { BrandingContextValue } from './selectBranding';

export const [BrandingContext, useBrandingContext, BrandingContextProvider] =
  initializeContext<BrandingContextValue>('BrandingContext');
