import { useRef } from 'react';
import { DevLogger, useConfiguration } from '@/core';
import { screenBrightness } from '@/sdk/screen-brightness';
import { useIsFocusedEffect } from '@/ui';

/**
 * Keeps the screen at a brightness from 0 to 1 while the customer looks at this one and the condition holds. An iPhone
 * that was locked meanwhile has forgotten it.
 */
export function useBrightnessEffect(brightness: number, condition = true) {
  const isActive = useConfiguration().app.currentState === 'active';
  /** Else the next change would take this brightness for the one before. */
  const restored = useRef(Promise.resolve());

  useIsFocusedEffect(() => {
    if (!condition || !isActive) return;
    const changed = restored.current.then(() => changeBrightness(brightness));
    return () => {
      restored.current = changed.then(restoreBrightness);
    };
  }, [condition, isActive]);
}

/** Tells how bright the screen was before. */
async function changeBrightness(brightness: number) {
  const previous = await screenBrightness.get().catch(() => undefined);
  await screenBrightness.set(brightness).catch(error => log('Error adjusting brightness:', error));
  return previous;
}

async function restoreBrightness(previous: number | undefined) {
  try {
    // iOS keeps to what the app sets; Android takes over again.
    if (previous !== undefined) await screenBrightness.set(previous);
    await screenBrightness.release();
  } catch (error) {
    log('Error restoring brightness:', error);
  }
}

function log(message: string, error: unknown) {
  DevLogger.error(message);
  DevLogger.error(error);
}
