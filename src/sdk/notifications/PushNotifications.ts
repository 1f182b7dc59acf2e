/** What the sender attached to a notification. */
export type NotificationData = Record<string, unknown>;

export type NotificationPermission = {
  granted: boolean;
  /** Whether the system would still show the question to the user. */
  canAskAgain: boolean;
};

export type PushNotifications = {
  /** Also shows what arrives while the app is in front: silently, and without a mark on the app's icon. */
  showInForeground: () => void;
  getPermission: () => Promise<NotificationPermission>;
  requestPermission: () => Promise<NotificationPermission>;
  /** The address of this device at the push service of its system. */
  getToken: () => Promise<string | undefined>;
  /** Nothing that is sent to that address arrives any more, until somebody asks for one again. */
  dropToken: () => Promise<void>;
  /** How Android announces what arrives. */
  createChannel: () => Promise<void>;

  /** Both tell of each notification until the function given back is called. */
  onReceived: (listener: (data: NotificationData) => void) => () => void;
  onTapped: (listener: (data: NotificationData) => void) => () => void;
  /** Whether a notification was tapped and nobody has followed it yet, be it the one that has opened the app. */
  isTapWaiting: () => Promise<boolean>;
  /** The same, for whoever follows it now. */
  takeTap: () => Promise<boolean>;
};
