import { StackActions } from '@react-navigation/native';
import { navigationRef } from '@/core';
import { EAttendantAppScreen } from './EAttendantAppScreen';

/** Leaves whatever lies over the attendant app's home screen, and with a wizard all that it held. */
export function goToAttendantHome() {
  navigationRef.dispatch(StackActions.popTo(EAttendantAppScreen.Home));
}
