import type { Ref } from 'react';

export type SignaturePadProps = {
  ref?: Ref<SignaturePadHandle>;
  /** A data URL, stretched to the whole pad. It doesn't become part of the signature. */
  backgroundImage: string;
  description: string;
  /** Turned for someone who signs from the side of the phone. Browsers show it upright. */
  rotated?: boolean;
  /** Gets the signature as a data URL, without the blank margin around it. */
  onConfirm: (signature: string) => void;
  onStrokeBegin?: () => void;
  onStrokeEnd?: () => void;
};

export type SignaturePadHandle = {
  /** Gives the signature to `onConfirm`; an empty pad gives nothing. */
  confirm: () => void;
  clear: () => void;
};
