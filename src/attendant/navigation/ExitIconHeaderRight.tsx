import { useServed } from '@/attendant/acting-for/ServedContext';
import { useAttendantAppNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useExitAttendantModeText } from '@/attendant/shell/useExitAttendantModeText';
import { useModal } from '@/core';
import { HeaderButton } from '@/ui';

/** Stops serving the customer and leaves the wizard. */
export function ExitIconHeaderRight() {
  const { confirm } = useModal();
  const { serveNobody } = useServed();
  const navigation = useAttendantAppNavigation();
  const { exitAttendantModeHeader, exitAttendantModeText } = useExitAttendantModeText();

  return (
    <HeaderButton
      icon="close"
      label="Exit"
      onPress={() =>
        confirm({
          headerText: exitAttendantModeHeader,
          message: exitAttendantModeText,
          onConfirm() {
            serveNobody();
            navigation.goBack();
          },
        })
      }
    />
  );
}
