import { Share } from 'react-native';

export type ShareContent = { title?: string; message: string };

export type ShareOptions = {
  /** Of a mail. */
  subject?: string;
  /** Of the sheet itself, on Android. */
  dialogTitle?: string;
};

/** Opens the system's share sheet. Some browsers have none and fail. */
export async function share(content: ShareContent, options?: ShareOptions) {
  await Share.share(content, options);
}
