import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import type { EConfigurableText } from '@/common';
import { EkLoadingScreen } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { CleaningSelections } from '@/features/checkout/wash-selection/WashSelections';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { WashWizardService } from '@/features/wash-choice/WashWizardService';
import { EWashTypeImageType } from '@/features/wash-choice/wash-types/getWashTypeImageUrl';
import { SelectWashTypes } from '@/features/wash-choice/wash-types/SelectWashTypes';

interface SelectCleaningWashProps {
  selections: CleaningSelections;
  mergeSelections: (selections: CleaningSelections) => void;
  headerKey: EConfigurableText;
  subheaderKey: EConfigurableText;
  loadingText: string;
  noWashTypesText: string;
  onContinue: () => unknown;
  /** Missing where somebody buys nothing else. */
  onSkip?: () => unknown;
}

/** The cleanings of one kind. Next to a wash nobody has to have one. */
export function SelectCleaningWash({
  selections,
  mergeSelections,
  headerKey,
  subheaderKey,
  loadingText,
  noWashTypesText,
  onContinue,
  onSkip,
}: SelectCleaningWashProps) {
  const { washData, refreshWashData, loading, washSelections, mergeWashSelections } = useGetWashContext();
  const washTypes = WashWizardService.mapToWashTypes(washData ?? [], selections);
  const selected = selections.washType;

  const press = (washType: WashTypeWithAddOns) => {
    // An interior or detail wash that was to be bought alone stands in the place of the wash too.
    if (selected && selected.id === washSelections.washType?.id) mergeWashSelections(NO_CLEANING);
    mergeSelections(washType.id === selected?.id ? NO_CLEANING : { washType, addOns: undefined });
  };

  if (!washData) {
    return loading ? (
      <EkLoadingScreen loadingText={loadingText} />
    ) : (
      <SomethingWentWrongScreen retry={refreshWashData} />
    );
  }
  if (!washTypes.length) return <SomethingWentWrongScreen customText={noWashTypesText} />;
  return (
    <AttendantWizardLayout headerKey={headerKey} subheaderKey={subheaderKey}>
      <SelectWashTypes
        washTypeCards={washTypes.map(washType => ({ washType, disabled: false }))}
        onWashTypePress={press}
        selectedWashTypeId={selected?.id}
        imageType={EWashTypeImageType.ATTENDANT_MODE}
        showWashHeader={false}
        showAttachmentMessage={false}
        onSkip={
          onSkip &&
          (() => {
            mergeSelections(NO_CLEANING);
            onSkip();
          })
        }
        onContinue={onContinue}
      />
    </AttendantWizardLayout>
  );
}

const NO_CLEANING: CleaningSelections = { washType: undefined, addOns: undefined };
