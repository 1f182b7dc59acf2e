import type { IntercomType } from '@intercom/intercom-react-native';

export type { MetaData, UserAttributes } from '@intercom/intercom-react-native';

/** What the app uses of the messenger. */
export type SupportChat = Pick<
  IntercomType,
  | 'getUnreadConversationCount'
  | 'hideIntercom'
  | 'logEvent'
  | 'loginUnidentifiedUser'
  | 'loginUserWithUserAttributes'
  | 'logout'
  | 'present'
  | 'presentMessageComposer'
  | 'sendTokenToIntercom'
  | 'setBottomPadding'
  | 'setInAppMessageVisibility'
  | 'setLauncherVisibility'
  | 'updateUser'
>;
