import { ZudModal } from '@/ui';
import { FixLicensePlateForm } from './quick-fix/FixLicensePlateForm';
import { FixLicensePlateOCRScan } from './quick-fix/FixLicensePlateOCRScan';
import { FixLicensePlateResults } from './quick-fix/FixLicensePlateResults';
import { ELicensePlateView, useQuickFixLicensePlate } from './quick-fix/useQuickFixLicensePlate';

interface FixLicensePlateModalProps {
  visible: boolean;
  onClose: () => void;
}

/** Corrects a plate that the cameras have misread, and with it whose car it is. */
export function FixLicensePlateModal({ visible, onClose }: FixLicensePlateModalProps) {
  // A dialog stands outside the screen that knows the selected car.
  const fix = useQuickFixLicensePlate(onClose);
  const isForm = fix.view === ELicensePlateView.Form;
  const View = VIEWS[fix.view];

  return (
    <ZudModal
      visible={visible}
      width="large"
      header={isForm ? { titleText: TITLE, onClose } : undefined}
      accessibilityLabel={TITLE}
      onDismiss={onClose}
      scrolls={isForm}
      padding={4}
    >
      <View {...fix} onClose={onClose} />
    </ZudModal>
  );
}

const TITLE = 'Fix License Plate';

const VIEWS = {
  [ELicensePlateView.Form]: FixLicensePlateForm,
  [ELicensePlateView.Results]: FixLicensePlateResults,
  [ELicensePlateView.ScanLookup]: FixLicensePlateOCRScan,
};
