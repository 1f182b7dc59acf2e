import { useImperativeHandle } from 'react';
import type { SignaturePadProps } from './SignaturePadProps';

/**
 * A pad that always holds a signature. `jest.mock('@/sdk/signature', () =>
 * jest.requireActual('@/sdk/signature/signaturePadForTests'))` puts it in place of the real one.
 */
export function SignaturePad({ ref, onConfirm }: SignaturePadProps) {
  useImperativeHandle(ref, () => ({ confirm: () => onConfirm(SIGNATURE_FOR_TESTS), clear: () => {} }));
  return null;
}

export const SIGNATURE_FOR_TESTS = 'data:image/png;base64,AAAA';
