import { useState, useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { useToRef } from '@/core';
import { SupportMenu as OpenSupportMenu } from './SupportMenu';

/**
 * The support menu for screens that open it from a control of their own: place `<SupportMenu />` in the screen and call
 * `handleOnPress` to open it. `closeOpenModal` closes the modal around it before another screen opens.
 */
export function useNeedsAssistanceMethods(closeOpenModal?: () => void) {
  const closeModal = useToRef(closeOpenModal);
  const [menu] = useState(() => createSupportMenu(() => closeModal.current?.()));
  return menu;
}

function createSupportMenu(closeOpenModal: () => void) {
  let isOpen = false;
  const listeners = new Set<() => void>();

  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  const setIsOpen = (value: boolean) => {
    isOpen = value;
    for (const listener of listeners) listener();
  };

  return {
    handleOnPress: () => {
      Keyboard.dismiss();
      setIsOpen(true);
    },
    // biome-ignore lint/correctness/noComponentHookFactories: made once for each screen, so the open sheet stays
    SupportMenu: () =>
      useSyncExternalStore(subscribe, () => isOpen) && (
        <OpenSupportMenu closeOpenModal={closeOpenModal} onClose={() => setIsOpen(false)} />
      ),
  };
}
