import { useState } from 'react';
import { Keyboard } from 'react-native';
import { SupportMenu } from './SupportMenu';

/**
 * The support menu for screens that open it from a control of their own: place `supportMenu` in the screen and call
 * `handleOnPress` to open it. `closeOpenModal` closes the modal around it before another screen opens.
 */
export function useNeedsAssistanceMethods(closeOpenModal?: () => void) {
  const [isOpen, setIsOpen] = useState(false);

  const handleOnPress = () => {
    Keyboard.dismiss();
    setIsOpen(true);
  };

  return {
    handleOnPress,
    supportMenu: isOpen && <SupportMenu closeOpenModal={closeOpenModal} onClose={() => setIsOpen(false)} />,
  };
}
