import { useState } from 'react';
import type { EPicklistId } from '@/common';
import { useAction, useFetchPicklistDropdownValues, ZudConfirmationModalWithDropdown } from '@/ui';

export interface SessionActionModalProps {
  visible: boolean;
  onClose: () => void;
}

interface ReasonModalProps extends SessionActionModalProps {
  titleText: string;
  infoText?: string;
  dropdownLabel: string;
  reasons: EPicklistId;
  /** Shows its own failure. */
  confirm: (reasonId: number) => unknown;
}

/** Asks staff why, before they change a car's visit. The reasons are loaded when it first opens. */
export function ReasonModal(modal: ReasonModalProps) {
  const [wasOpened, setWasOpened] = useState(modal.visible);
  if (modal.visible && !wasOpened) setWasOpened(true);
  return wasOpened && <OpenedModal {...modal} />;
}

function OpenedModal({ reasons, confirm, ...modal }: ReasonModalProps) {
  const { items, data } = useFetchPicklistDropdownValues(reasons);
  const submit = useAction((reasonId: number) => confirm(reasonId));

  return (
    <ZudConfirmationModalWithDropdown
      {...modal}
      onGoBack={modal.onClose}
      items={items}
      loadingItems={!data}
      submitActionLoading={submit.isBusy}
      confirmAction={reasonId => submit.run(Number(reasonId))}
    />
  );
}
