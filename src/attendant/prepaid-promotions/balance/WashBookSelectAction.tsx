import { ZudActionButtonList, ZudTabletSpacingContainer } from '@/ui';
import { useGetWashBookActionsAttendantApp } from './useGetWashBookActionsAttendantApp';

/** Staff sell a wash book, or tell how much is left on one. */
export function WashBookSelectAction() {
  const { actions } = useGetWashBookActionsAttendantApp();
  return (
    <ZudTabletSpacingContainer padding={4}>
      <ZudActionButtonList actions={actions} accessibilityLabel="Wash book actions" />
    </ZudTabletSpacingContainer>
  );
}
