import { type ComponentType, createContext } from 'react';

export type SupportEntryProps = {
  /** Closes the modal that the entry stands in, before it opens anything of its own. */
  closeOpenModal?: () => void;
  testID?: string;
};

/** The way to help that error messages offer. The app hands it to the kit. */
export const SupportEntryContext = createContext<ComponentType<SupportEntryProps> | undefined>(undefined);
