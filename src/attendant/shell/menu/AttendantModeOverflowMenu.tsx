import { use, useState } from 'react';
import { clearCachedPrinter } from '@/attendant/counter/printers/cachedPrinter';
import { useAttendantLocationOverride } from '@/attendant/shell/site/AttendantLocationOverrideContext';
import { useExitAttendantModeText } from '@/attendant/shell/useExitAttendantModeText';
import { useIntercom } from '@/attendant/support-chat/IntercomContext';
import { AuthContext, EAuthMethod, TEST_IDS, useAppModeContext, useBrandingContext, useModal } from '@/core';
import { useConfirmLogout } from '@/features/sign-in/useConfirmLogout';
import { IntercomService } from '@/features/support-chat/IntercomService';
import { HeaderButton, useAction, ZudContainer, ZudMenu, ZudMenuItem } from '@/ui';

/** At the right of the attendant app's header: help, another printer, and the ways out of the app. */
export function AttendantModeOverflowMenu() {
  const { authMethod } = use(AuthContext);
  const { info, attendantModeConfiguration } = useBrandingContext();
  const { isInitialized, present } = useIntercom();
  const confirmLogout = useConfirmLogout();
  const confirmExit = useConfirmExit();
  const changePrinter = useChangePrinter();
  const prints = attendantModeConfiguration?.allow_printed_receipts || attendantModeConfiguration?.auto_print_ticket;
  const [isOpen, setIsOpen] = useState(false);
  const closeAnd = (action: () => void) => () => {
    setIsOpen(false);
    action();
  };

  return (
    <ZudMenu
      visible={isOpen}
      onDismiss={() => setIsOpen(false)}
      anchor={
        <ZudContainer
          accessibilityLabel="Attendant mode overflow menu container"
          testID={TEST_IDS.AttendantModeOverflowMenu_ZudContainer_ThreeDotsAncestor}
        >
          <HeaderButton
            icon="dots-vertical"
            label="Attendant mode overflow menu button"
            testID={TEST_IDS.AttendantModeOverflowMenu_IconButton_ThreeDots}
            onPress={() => setIsOpen(true)}
          />
        </ZudContainer>
      }
    >
      {IntercomService.isDeviceSupported() && info?.enable_intercom_agent_attendant_mode && (
        <ZudMenuItem
          title="Tovrik"
          icon="chat"
          disabled={!isInitialized}
          testID={TEST_IDS.AttendantModeOverflowMenu_ZudMenuItem_ChatAssistant}
          onPress={closeAnd(() =>
            present().catch(() => {
              // The chat has said so itself.
            }),
          )}
        />
      )}
      {prints && <ZudMenuItem title="Change Printer" icon="printer" onPress={closeAnd(changePrinter)} />}
      <ZudMenuItem
        title="Logout"
        icon="logout-variant"
        testID={TEST_IDS.AttendantModeOverflowMenu_ZudMenuItem_Logout}
        onPress={closeAnd(confirmLogout)}
      />
      <ZudMenuItem
        title="Exit Attendant Mode"
        icon="close"
        // Whoever came with a PIN has no customer app to go back to.
        disabled={authMethod === EAuthMethod.PIN}
        testID={TEST_IDS.AttendantModeOverflowMenu_ZudMenuItem_ExitAM}
        onPress={closeAnd(confirmExit)}
      />
    </ZudMenu>
  );
}

/** A wrong choice prints at the neighbour's lane, and nothing fails there. */
function useChangePrinter() {
  const { confirm } = useModal();
  const forget = useAction(clearCachedPrinter);

  return () =>
    confirm({
      headerText: 'Change Printer?',
      message:
        'Before the next receipt or ticket the app looks for printers again, and lets you choose if there are several. Please make sure that yours is on.',
      onConfirm: forget.run,
    });
}

function useConfirmExit() {
  const { enterCustomerAppMode } = useAppModeContext();
  const { clearLockedLocation } = useAttendantLocationOverride();
  const { confirm } = useModal();
  const { exitAttendantModeHeader, exitAttendantModeText } = useExitAttendantModeText();

  return () =>
    confirm({
      headerText: exitAttendantModeHeader,
      message: exitAttendantModeText,
      async onConfirm() {
        clearLockedLocation();
        await clearCachedPrinter().catch(() => {
          // Reported. A failure keeps nobody here.
        });
        // Without the `false` the customer app would come straight back here.
        enterCustomerAppMode(false);
      },
    });
}
