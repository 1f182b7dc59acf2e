import type { ComponentProps } from 'react';
import { ActivityIndicator } from 'react-native-paper';
import { ZudActionButton } from '@/ui/buttons/ZudActionButton';
import { ZudWideFormSubmitButton } from '@/ui/buttons/ZudWideFormSubmitButton';
import { ZudFormSelectInput } from '@/ui/choices/ZudFormSelectInput';
import { FormComponent } from '@/ui/form/FormComponent';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import { ModalInfoText } from './ModalInfoText';
import { ZudModal } from './ZudModal';
import { ZudModalComponentDivider } from './ZudModalComponentDivider';

type ReasonItems = ComponentProps<typeof ZudFormSelectInput>['items'];
type Reason = ReasonItems[number]['value'];

type ZudConfirmationModalWithDropdownProps = {
  visible: boolean;
  titleText?: string;
  infoText?: string;
  dropdownLabel?: string;
  items?: ReasonItems;
  /** Only `false` says that the items are there. */
  loadingItems?: boolean;
  submitActionLoading?: boolean;
  confirmAction?: (reason: Reason) => unknown;
  onClose: () => void;
  onGoBack?: () => void;
};

/** Asks to confirm, and for the reason. */
export function ZudConfirmationModalWithDropdown({
  visible,
  titleText,
  infoText,
  dropdownLabel,
  items,
  loadingItems,
  submitActionLoading = false,
  confirmAction,
  onClose,
  onGoBack,
}: ZudConfirmationModalWithDropdownProps) {
  return (
    <ZudModal visible={visible} width="medium" header={{ titleText, onClose, onGoBack }} padding={6}>
      {loadingItems === false && items ? (
        <FormComponent>
          <ZudFormSelectInput
            name="confirmReason"
            label={dropdownLabel}
            items={items}
            rules={{ required: true }}
            iconRight={{ name: 'chevron-down' }}
            disabled={submitActionLoading}
          />
          <ZudModalComponentDivider />
          <ZudContainer paddingTop={5}>
            <ModalInfoText text={infoText} />
          </ZudContainer>
          <ZudSpacer height={20} />
          <ZudWideFormSubmitButton<{ confirmReason: Reason }>
            label="Confirm"
            loading={submitActionLoading}
            disabled={submitActionLoading}
            submitFormAction={({ confirmReason }) => confirmAction?.(confirmReason)}
          />
          <ZudSpacer height={16} />
          <ZudActionButton
            label="Cancel"
            mode="secondary-action-outlined"
            disabled={submitActionLoading}
            onPress={onClose}
          />
        </FormComponent>
      ) : (
        <ActivityIndicator accessibilityLabel="Loading" />
      )}
    </ZudModal>
  );
}
