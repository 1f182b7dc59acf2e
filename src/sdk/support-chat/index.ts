import { Platform } from 'react-native';
import type { SupportChat } from './SupportChat';

export type { MetaData, SupportChat, UserAttributes } from './SupportChat';

/** The messenger is used from Android 15 on, and nowhere else. */
export const isSupportChatDevice = () => Platform.OS === 'android' && Platform.Version >= 35;

/** On other devices the messenger's code already fails while it loads. */
export function loadSupportChat(): SupportChat {
  const messenger: typeof import('@intercom/intercom-react-native') = require('@intercom/intercom-react-native');
  return messenger.default;
}
