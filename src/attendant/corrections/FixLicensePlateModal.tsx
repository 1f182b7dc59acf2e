interface FixLicensePlateModalProps {
  visible: boolean;
  onClose: () => void;
}

/** Corrects a plate that the cameras have misread. Nothing of it is here yet. */
export function FixLicensePlateModal(_: FixLicensePlateModalProps) {
  return null;
}
