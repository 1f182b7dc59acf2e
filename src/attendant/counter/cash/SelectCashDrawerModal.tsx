import { getDrawerName } from '@/attendant/counter/drawers/CashDrawerRecord';
import type { OpenCashDrawer } from '@/attendant/counter/drawers/useGetOpenCashDrawersAtLocation';
import { useGetDeviceType, ZudModal, ZudPressableCard, ZudText } from '@/ui';

interface SelectCashDrawerModalProps {
  visible: boolean;
  cashDrawers: OpenCashDrawer[];
  onSelection: (id: number) => void;
  /** Without a choice. */
  onClose: () => void;
}

export function SelectCashDrawerModal({ visible, cashDrawers, onSelection, onClose }: SelectCashDrawerModalProps) {
  const { isTablet } = useGetDeviceType();
  return (
    <ZudModal
      visible={visible}
      width={isTablet ? 'medium' : 'full'}
      bottomSheetConfig={{ showBottomSheetOnMobile: false }}
      header={{ titleText: 'Select Cash Drawer', onClose }}
      actionsConfig={{ actions: [{ label: 'Cancel', mode: 'secondary-action-outlined', onPress: onClose }] }}
      padding={4}
      gap={4}
    >
      {cashDrawers.map(drawer => (
        <ZudPressableCard key={drawer.id} padding={4} onPress={() => onSelection(drawer.id)}>
          <ZudText.BodyLg>{getDrawerName(drawer)}</ZudText.BodyLg>
        </ZudPressableCard>
      ))}
    </ZudModal>
  );
}
