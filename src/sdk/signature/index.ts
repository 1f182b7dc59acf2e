export { SignaturePad } from './SignaturePad';
export type { SignaturePadHandle, SignaturePadProps } from './SignaturePadProps';
