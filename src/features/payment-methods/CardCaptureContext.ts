import { type ComponentType, createContext } from 'react';

export interface CardCaptureProps {
  onSuccessfulCapture?: () => void;
}

/** The sheet in which staff save the card of the customer before them. The card reader hands it down. */
export const CardCaptureContext = createContext<ComponentType<CardCaptureProps> | undefined>(undefined);
