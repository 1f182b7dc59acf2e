import { useNeedsAssistanceContext } from '@/core';
import { NeedAssistanceAnonymous } from './NeedAssistanceAnonymous';
import { NeedAssistanceComponent } from './NeedAssistanceComponent';

interface NeedAssistanceMenuProps {
  /** The label, in place of "Need Assistance?". */
  children?: string;
  /** Closes the modal that the menu stands in, before another screen opens. */
  closeOpenModal?: () => void;
  testID?: string;
}

/** The way to support that screens have below their content. Whoever isn't signed in can only call. */
export function NeedAssistanceMenu({ closeOpenModal, ...button }: NeedAssistanceMenuProps) {
  const { needsAssistanceUser } = useNeedsAssistanceContext();

  return needsAssistanceUser ? (
    <NeedAssistanceComponent {...button} closeOpenModal={closeOpenModal} />
  ) : (
    <NeedAssistanceAnonymous {...button} />
  );
}
