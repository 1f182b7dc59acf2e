import { useEffectEvent, useImperativeHandle, useLayoutEffect } from 'react';
import type { SignaturePadProps } from './SignaturePadProps';

/**
 * A pad that is signed at once. `jest.mock('@/sdk/signature', () =>
 * jest.requireActual('@/sdk/signature/signaturePadForTests'))` puts it in place of the real one.
 */
export function SignaturePad({ ref, onConfirm, onStrokeBegin, onStrokeEnd }: SignaturePadProps) {
  useImperativeHandle(ref, () => ({ confirm: () => onConfirm(SIGNATURE_FOR_TESTS), clear: () => {} }));
  const sign = useEffectEvent(() => {
    onStrokeBegin?.();
    onStrokeEnd?.();
  });
  // Later, a test could press the button before it can be pressed.
  useLayoutEffect(() => sign(), []);
  return null;
}

export const SIGNATURE_FOR_TESTS = 'data:image/png;base64,AAAA';
