import { EConfigurableText } from '@/common';
import { EkLoadingScreen, useConfigurableText } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { CleaningSelections } from '@/features/checkout/wash-selection/WashSelections';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { WashWizardService } from '@/features/wash-choice/WashWizardService';
import { EWashTypeImageType } from '@/features/wash-choice/wash-types/getWashTypeImageUrl';
import { SelectWashTypes } from '@/features/wash-choice/wash-types/SelectWashTypes';
import { useAction } from '@/ui';

interface SelectCleaningTypeProps {
  selections: CleaningSelections;
  mergeSelections: (selections: CleaningSelections) => void;
  header: string;
  noWashTypesText: string;
  onContinue: () => Promise<unknown>;
  /** Gets the selections without a cleaning. */
  onSkip: (none: CleaningSelections) => Promise<unknown>;
}

/** The cleanings of one kind. Next to a wash nobody has to have one. */
export function SelectCleaningType({
  selections,
  mergeSelections,
  header,
  noWashTypesText,
  onContinue,
  onSkip,
}: SelectCleaningTypeProps) {
  const { washData, refreshWashData, washSelections, loading } = useGetWashContext();
  const text = useConfigurableText();
  const { run, isBusy } = useAction((step: () => Promise<unknown>) => step());

  const washTypes = WashWizardService.mapToWashTypes(washData ?? [], selections);
  const selectedId = selections.washType?.id;
  const skip = () => {
    mergeSelections(NO_CLEANING);
    return onSkip(NO_CLEANING);
  };

  if (loading) return <EkLoadingScreen loadingText={text(EConfigurableText.LoadingMessageWashWizard)} />;
  if (!washData) return <SomethingWentWrongScreen retry={refreshWashData} />;
  if (!washTypes.length) return <SomethingWentWrongScreen customText={noWashTypesText} />;
  return (
    <SelectWashTypes
      washTypeCards={washTypes.map(washType => ({ washType, disabled: false }))}
      onWashTypePress={washType =>
        mergeSelections(washType.id === selectedId ? NO_CLEANING : { washType, addOns: undefined })
      }
      selectedWashTypeId={selectedId}
      imageType={EWashTypeImageType.END_USER}
      showWashHeader
      customWashHeader={header}
      showAttachmentMessage={false}
      onSkip={washSelections.washType ? () => run(skip) : undefined}
      onContinue={() => run(onContinue)}
      loading={isBusy}
    />
  );
}

const NO_CLEANING: CleaningSelections = { washType: undefined, addOns: undefined };
