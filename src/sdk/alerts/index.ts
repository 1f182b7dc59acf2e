import { Alert } from 'react-native';
import type { AlertButton } from './AlertButton';

export type { AlertButton };

/** A dialog of the device itself, which needs nothing of the app to be on screen. */
export function showAlert(title: string, message?: string, buttons?: AlertButton[]) {
  Alert.alert(title, message, buttons);
}
