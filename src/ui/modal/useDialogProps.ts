import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, type View } from 'react-native';
import { getDialogProps } from './getDialogProps';

/** Makes a box a dialog for screen readers, and leads them there when it opens. */
export function useDialogProps(name: string | undefined, isOpen: boolean) {
  const box = useRef<View>(null);

  useEffect(() => {
    // In browsers that's up to `FocusTrap`.
    if (!isOpen || Platform.OS === 'web') return;
    const timer = setTimeout(() => {
      if (box.current) AccessibilityInfo.sendAccessibilityEvent(box.current, 'focus');
    }, OPENING_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return { ref: box, collapsable: false, ...getDialogProps(name) };
}

/** What has yet to fade in or to rise can't be read. */
const OPENING_MS = 500;
