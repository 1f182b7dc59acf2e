import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { EkLoadingScreen } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { HaveAttachments } from '@/features/wash-choice/HaveAttachments';
import { useIsFocusedEffect } from '@/ui';

export function AttendantWizardHaveAttachmentsScreen() {
  const { washData, loading, mergeWashSelections } = useGetWashContext();
  const { showHasAttachments } = useAttendantWizardContext();
  const navigation = useAttendantWizardNavigation();

  const isWaiting = loading && !washData;
  const isNeedless = !isWaiting && !showHasAttachments;
  useIsFocusedEffect(() => {
    if (isNeedless) navigation.replace(EAttendantWizardScreens.SelectWash);
  }, [isNeedless]);

  if (isWaiting || isNeedless) return <EkLoadingScreen />;
  return (
    <AttendantWizardLayout>
      <HaveAttachments
        onPress={hasAttachments => {
          mergeWashSelections({ hasAttachments });
          navigation.navigate(EAttendantWizardScreens.SelectWash);
        }}
      />
    </AttendantWizardLayout>
  );
}
