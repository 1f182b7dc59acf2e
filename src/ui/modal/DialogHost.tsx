import {
  createContext,
  type Dispatch,
  type PropsWithChildren,
  type SetStateAction,
  use,
  useEffect,
  useId,
  useState,
} from 'react';
import { Portal } from 'react-native-paper';
import { Layer } from './Layer';

/** Where dialogs open above what is drawn in here. While one is open, screen readers find nothing but the last of them. */
export function DialogHost({ children }: PropsWithChildren) {
  const [open, setOpen] = useState<readonly string[]>([]);
  return (
    <OpenDialogsContext value={{ open, setOpen }}>
      <Portal.Host>
        <Layer isCovered={open.length > 0}>{children}</Layer>
      </Portal.Host>
    </OpenDialogsContext>
  );
}

/** Brings a dialog above the screens. */
export function DialogPortal({ isOpen, children }: PropsWithChildren<{ isOpen: boolean }>) {
  const isCovered = useOpenDialog(isOpen);
  return (
    <Portal>
      <Layer isCovered={isCovered}>{children}</Layer>
    </Portal>
  );
}

/** Hides the screens from screen readers. Says whether another dialog has opened since. */
export function useOpenDialog(isOpen: boolean) {
  const { open, setOpen } = use(OpenDialogsContext);
  const id = useId();

  useEffect(() => {
    if (!isOpen) return;
    setOpen(before => [...before, id]);
    return () => setOpen(before => before.filter(other => other !== id));
  }, [isOpen, id, setOpen]);

  return open.includes(id) && open.at(-1) !== id;
}

interface OpenDialogs {
  /** From the lowest to the topmost. */
  open: readonly string[];
  setOpen: Dispatch<SetStateAction<readonly string[]>>;
}

const OpenDialogsContext = createContext<OpenDialogs>({ open: [], setOpen: () => {} });
