import { EWashWizardRouteNames } from '@/customer/routes/EWashWizardRouteNames';
import { useWashNavigation } from '@/customer/routes/stackNavigations';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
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
