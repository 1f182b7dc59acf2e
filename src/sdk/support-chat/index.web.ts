import type { SupportChat } from './SupportChat';

export type { MetaData, SupportChat, UserAttributes } from './SupportChat';

export const isSupportChatDevice = () => false;

export function loadSupportChat(): SupportChat {
  throw new Error('Browsers have no support chat.');
}
