import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';

const PLACEHOLDER = '[AttendantModeName]';

/** What the tenant calls the attendant app, and the texts that name it. */
export function useExitAttendantModeText() {
  const text = useConfigurableText();
  const attendantModeName = text(EConfigurableText.AttendantModeName, 'Attendant Mode');
  const exitText = text(
    EConfigurableText.AttendantModeExitConfirmation,
    `Please confirm that you would like to exit ${PLACEHOLDER} and return to the main app.`,
  );

  return {
    attendantModeName,
    exitAttendantModeHeader: `Exit ${attendantModeName}?`,
    exitAttendantModeText: exitText.replace(PLACEHOLDER, () => attendantModeName),
    attendantModeNotAtLocationMessage: text(
      EConfigurableText.AttendantModeNotAtLocationMessage,
      `This tablet is at none of our sites.\n${PLACEHOLDER} opens again as soon as it is.`,
    )
      .replaceAll(PLACEHOLDER, () => attendantModeName)
      .replaceAll('\\n', '\n'),
  };
}
