import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EConfigurableText, escapeHtml } from '@/common';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { CleaningSelections } from '@/features/checkout/wash-selection/WashSelections';
import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { EAddOnPickerImageType } from '@/features/wash-choice/add-ons/maybeGetAddOnFullImage';
import { SelectAddOns } from '@/features/wash-choice/add-ons/SelectAddOns';

interface SelectAddOnsOfProps {
  /** Of the wash or the cleaning that they are for. */
  selections: CleaningSelections;
  /** Those on offer. */
  addOns: AddOn[];
  noAddOnsText: string;
  onContinue: (addOns: AddOn[]) => unknown;
}

export function SelectAddOnsOf({ selections, addOns, noAddOnsText, onContinue }: SelectAddOnsOfProps) {
  const { invalidCombinationsByWashType, wizardLocation } = useGetWashContext();
  const { washType, addOns: chosen } = selections;
  if (!addOns.length || !washType) return <SomethingWentWrongScreen customText={noAddOnsText} />;

  const name = washType.display_name || washType.name;
  return (
    <AttendantWizardLayout
      headerKey={EConfigurableText.AmWizardAddOnSelectionScreenHeader}
      subheaderKey={EConfigurableText.AmWizardAddOnSelectionScreenSubHeader}
      replaceVariables={(text, isHtml) =>
        text.replaceAll('[SELECTED_WASH_TYPE]', () => (isHtml ? escapeHtml(name) : name))
      }
    >
      <SelectAddOns
        addOns={addOns}
        selectedWashType={washType}
        invalidCombosByWashType={invalidCombinationsByWashType}
        initialSelectedIds={chosen?.map(({ id }) => id)}
        imageType={EAddOnPickerImageType.AttendantMode}
        priceGroupId={wizardLocation?.price_group_id__c}
        onContinue={(picked = []) => onContinue(picked)}
      />
    </AttendantWizardLayout>
  );
}
