import { type PropsWithChildren, type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { Menu } from 'react-native-paper';
import { useZudTheme } from '@/core';
import { useOpenDialog } from '@/ui/modal/DialogHost';
import { useBackKey } from '@/ui/navigation/useBackKey';

type ZudMenuProps = PropsWithChildren<{
  visible: boolean;
  onDismiss: () => void;
  /** What the menu opens from. */
  anchor: ReactElement;
}>;

/** Holds `ZudMenuItem`s, which close it themselves when they are pressed. */
export function ZudMenu({ visible, onDismiss, anchor, children }: ZudMenuProps) {
  const { colors } = useZudTheme();
  // By itself the menu closes and lets the key go on to the screen.
  useBackKey(onDismiss, visible);
  useOpenDialog(visible);

  return (
    <Menu
      key={useOpenings(visible)}
      visible={visible}
      onDismiss={onDismiss}
      anchor={anchor}
      contentStyle={{
        marginTop: 40,
        borderRadius: 8,
        backgroundColor: colors.white,
        elevation: 4,
        boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)',
      }}
    >
      <View role="menu">{children}</View>
    </Menu>
  );
}

/** A menu remembers where its anchor was, so that each opening needs a new one. */
function useOpenings(visible: boolean) {
  const [state, setState] = useState({ visible, openings: 0 });
  if (visible !== state.visible) {
    setState({ visible, openings: visible ? state.openings + 1 : state.openings });
  }
  return state.openings;
}
