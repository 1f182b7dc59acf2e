import { useOpenCashDrawerApi } from '@/attendant/counter/drawers/useOpenCashDrawerApi';
import { getReadableMessage, useErrorHandler } from '@/core';

type PhysicalOpening = { success: true; cashDrawerOpeningEventId?: number } | { success: false };

/** Lets the drawer spring open. What is then done with its cash names the opening. */
export function useOpenPhysicalDrawer({ cashDrawerId }: { cashDrawerId: number }) {
  const { openDrawerApiRequest, loading } = useOpenCashDrawerApi(cashDrawerId);
  const handleError = useErrorHandler();

  const openPhysicalDrawer = () =>
    openDrawerApiRequest().then(
      (cashDrawerOpeningEventId): PhysicalOpening => ({ success: true, cashDrawerOpeningEventId }),
      (error: unknown): PhysicalOpening => {
        handleError(error, getReadableMessage(error) ?? 'Unable to open cash drawer');
        return { success: false };
      },
    );
  return { openPhysicalDrawer, loading };
}
