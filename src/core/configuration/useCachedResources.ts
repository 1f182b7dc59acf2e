import { useEffect } from 'react';
import { DevLogger } from '@/core/errors/DevLogger';
import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { loadFonts } from '@/sdk/fonts';

/** Starts what the app can do without for a moment. Nobody waits for it. */
export function useCachedResources() {
  useEffect(() => {
    loadFonts().catch(error => {
      DevLogger.warn(error);
      ErrorUtility.captureError(error);
    });
  }, []);
}
