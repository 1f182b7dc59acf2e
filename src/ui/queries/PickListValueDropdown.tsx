import { useWatch } from 'react-hook-form';
import type { EPicklistId } from '@/common';
import { TEST_IDS } from '@/core';
import { ZudFormSelectInput } from '@/ui/choices/ZudFormSelectInput';
import { ZudFormTextInput, type ZudFormTextInputProps } from '@/ui/inputs/ZudFormTextInput';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { OTHER_PICKLIST_KEY, useFetchPicklistDropdownValues } from './picklists';

type PickListValueDropdownProps = {
  /** The field that holds the id of the chosen value. */
  inputName: string;
  label: string;
  picklistId: EPicklistId;
  /** Asks for a choice, in these words. */
  required?: string;
  submitting?: boolean;
  /** The input for those who choose the answer "other". */
  otherOptionTextInputConfig?: ZudFormTextInputProps;
};

export function PickListValueDropdown({
  inputName,
  label,
  picklistId,
  required,
  submitting = false,
  otherOptionTextInputConfig,
}: PickListValueDropdownProps) {
  const { items, data, loading } = useFetchPicklistDropdownValues(picklistId);
  const chosen = useWatch({ name: inputName });
  const isOther = items.find(({ value }) => value === chosen)?.key === OTHER_PICKLIST_KEY;

  return (
    <ZudContainer testID={TEST_IDS.PickListValueDropdown_ZudContainer_Parent} gap={4}>
      <ZudFormSelectInput
        name={inputName}
        label={label}
        placeholder="Choose an option"
        items={items}
        rules={{ required }}
        disabled={submitting || loading || !data}
      />
      {isOther && otherOptionTextInputConfig && <ZudFormTextInput {...otherOptionTextInputConfig} />}
    </ZudContainer>
  );
}
