import { useIsFocused } from '@react-navigation/native';
import { EConfigurableText } from '@/common';
import { EkLoadingScreen, useConfigurableText, useOnChange } from '@/core';
import { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import { useWashNavigation } from '@/customer/routes/stackNavigations';
import { useFleetRemoteWashValidation } from '@/customer/wash-wizard/useFleetRemoteWashValidation';
import { useGetOfferedAddOns } from '@/customer/wash-wizard/useGetOfferedAddOns';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { WashWizardService } from '@/features/wash-choice/WashWizardService';
import { EWashTypeImageType } from '@/features/wash-choice/wash-types/getWashTypeImageUrl';
import { SelectWashTypes } from '@/features/wash-choice/wash-types/SelectWashTypes';
import { useAction } from '@/ui';
import { EkNoWashTypesScreen } from './EkNoWashTypesScreen';
import { useNavAfterWashSelection } from './nextSteps';

export function SelectWashTypeScreen() {
  const { washData, refreshWashData, washSelections, planWashIds, loading } = useGetWashContext();
  const { hasAttachments } = washSelections;
  const washTypes = WashWizardService.mapToWashTypes(washData ?? [], washSelections);
  const { choose, isOrdering } = useChooseWashType();
  const text = useConfigurableText();

  const isFocused = useIsFocused();
  useOnChange(() => {
    const [only, ...others] = washTypes;
    // Beneath another screen, such as the payment's, nothing may be ordered by itself.
    if (only && !others.length && !hasAttachments && isFocused) choose(only);
  }, [washTypes.length]);

  if (isOrdering || (!washData && loading)) {
    return <EkLoadingScreen loadingText={text(EConfigurableText.LoadingMessageWashWizard)} />;
  }
  if (!washData) return <SomethingWentWrongScreen retry={refreshWashData} />;
  if (!washTypes.length) return <EkNoWashTypesScreen />;
  return (
    <SelectWashTypes
      washTypeCards={washTypes.map(washType => ({
        washType,
        disabled: false,
        isIncluded: planWashIds.includes(washType.id),
      }))}
      onWashTypePress={choose}
      imageType={EWashTypeImageType.END_USER}
      showWashHeader
      showAttachmentMessage={!!hasAttachments}
    />
  );
}

function useChooseWashType() {
  const { washData, wizardLocation, isRemoteWash, mergeWashSelections, getAvailableAddOns } = useGetWashContext();
  const { validateIsRemoteWashPurchaseAllowed } = useFleetRemoteWashValidation();
  const { goOn, isOrdering } = useNavAfterWashSelection();
  const getOfferedAddOns = useGetOfferedAddOns();
  const { navigate } = useWashNavigation();

  const { run: choose } = useAction(async (washType: WashTypeWithAddOns) => {
    if (!washData || !wizardLocation) return;
    if (isRemoteWash && !validateIsRemoteWashPurchaseAllowed()) return;
    // A stored wash was to pay for another choice.
    mergeWashSelections({ washType, addOns: [], storedWashId: undefined });
    if (getOfferedAddOns(getAvailableAddOns(washType)).length) navigate(EWashWizardRouteNames.SelectAddOns);
    else await goOn({ washType });
  });
  return { choose, isOrdering };
}
