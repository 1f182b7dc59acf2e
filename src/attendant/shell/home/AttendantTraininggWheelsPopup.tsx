import { View } from 'react-native';
import { EPopupTrigger } from '@/common';
import { TEST_IDS } from '@/core';
import { useTriggerPopup } from '@/features/popups/useTriggerPopup';
import { useAction, ZudButtonWide } from '@/ui';
import { PopupRendererAttendantApp } from './PopupRendererAttendantApp';

/** Shows staff the help that the tenant has written for them. */
export function AttendantTraininggWheelsPopup() {
  const { popup, triggerPopup, removePopup } = useTriggerPopup();
  const help = useAction(() => triggerPopup(EPopupTrigger.AttendantModeAddUser, false));

  return (
    <View testID={TEST_IDS.AttendantModeHomeScreen_View_TrainingWheels}>
      <ZudButtonWide
        buttonType="text"
        colorType="primary"
        iconLeft="help-circle-outline"
        label="Training Wheels"
        loading={help.isBusy}
        onPress={() => help.run()}
      />
      {popup && <PopupRendererAttendantApp popup={popup} removePopup={removePopup} />}
    </View>
  );
}
