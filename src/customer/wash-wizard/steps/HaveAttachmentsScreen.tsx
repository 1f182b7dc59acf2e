import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { EWashWizardRouteNames } from '@/features/navigation/EWashWizardRouteNames';
import { useWashNavigation } from '@/features/navigation/stackNavigations';
import { HaveAttachments } from '@/features/wash-choice/HaveAttachments';

export function HaveAttachmentsScreen() {
  const { mergeWashSelections } = useGetWashContext();
  const navigation = useWashNavigation();

  return (
    <HaveAttachments
      onPress={hasAttachments => {
        mergeWashSelections({ hasAttachments });
        navigation.navigate(EWashWizardRouteNames.SelectWashType);
      }}
    />
  );
}
