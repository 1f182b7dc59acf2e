import { useEffect, useRef, useState } from 'react';
import { useModal, useOnChange } from '@/core';

/** Lets a wash wait for the word of staff. Another dialog that takes the place of the question is a no. */
export function useAskStaff() {
  const { isVisible, close, confirmWithButtons } = useModal();
  const [isAsking, setIsAsking] = useState(false);
  const answer = useRef<(isYes: boolean) => void>(undefined);

  const end = (isYes: boolean) => {
    answer.current?.(isYes);
    setIsAsking(false);
  };
  useOnChange(() => {
    if (isAsking && !isVisible) end(false);
  }, [isAsking, isVisible]);
  useEffect(() => () => answer.current?.(false), []);

  return {
    isAsking,
    ask: (infoText: string, yes: string, titleText = 'Another Wash?') =>
      new Promise<boolean>(resolve => {
        const press = (isYes: boolean) => () => {
          end(isYes);
          close();
        };
        answer.current = resolve;
        setIsAsking(true);
        confirmWithButtons({
          titleText,
          infoText,
          buttons: [
            { label: yes, mode: 'secondary-action-outlined', onPress: press(true) },
            { label: 'Cancel', mode: 'principal-action', onPress: press(false) },
          ],
        });
      }),
  };
}
