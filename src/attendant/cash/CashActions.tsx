import { useRef, useState } from 'react';
import {
  type BottomSheetHandle,
  SheetScrollView,
  type ZudAction,
  ZudActionButtonList,
  ZudBottomSheet,
  ZudButtonWide,
  ZudFooter,
} from '@/ui';

export interface CashAction extends Pick<ZudAction, 'disabled'> {
  label: string;
  icon: string;
  onPress: () => void;
}

/** What staff can do with the cash of a device, in a sheet behind one button. */
export function CashActions({ actions, disabled }: { actions: CashAction[]; disabled?: boolean }) {
  const [isOpen, setIsOpen] = useState(false);
  const sheet = useRef<BottomSheetHandle>(null);
  const chosen = useRef<() => void>(undefined);

  return (
    <ZudFooter>
      <ZudButtonWide
        buttonType="filled"
        colorType="accent"
        iconLeft="menu"
        label="Cash Actions"
        disabled={disabled}
        onPress={() => setIsOpen(true)}
      />
      {isOpen && (
        <ZudBottomSheet
          ref={sheet}
          showHandle
          onClose={() => {
            setIsOpen(false);
            // A dialog rises only once the sheet has gone: on a phone it is a sheet too.
            chosen.current?.();
            chosen.current = undefined;
          }}
        >
          <SheetScrollView contentContainerStyle={{ padding: 16, paddingBottom: 32 }}>
            <ZudActionButtonList
              accessibilityLabel="Cash Actions"
              actions={actions.map(({ label, icon, onPress, disabled: isRefused }) => ({
                label,
                iconLeft: icon,
                mode: 'secondary-action-outlined',
                disabled: disabled || isRefused,
                onPress: () => {
                  chosen.current = onPress;
                  sheet.current?.close();
                },
              }))}
            />
          </SheetScrollView>
        </ZudBottomSheet>
      )}
    </ZudFooter>
  );
}
