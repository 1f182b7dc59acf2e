import type { View } from 'react-native';

/** Draws a view, also one beside the screen, into a PNG file. It is there while it is used. */
export async function withPicture(view: View, use: (fileUrl: string) => Promise<void>) {
  const { captureRef, releaseCapture } = loadLibrary();
  const fileUrl = await captureRef(view, { format: 'png', quality: 1 });
  await use(fileUrl).finally(() => releaseCapture(fileUrl));
}

/** The library's own types come with code that doesn't hold up to this project's checks. */
interface ViewShotLibrary {
  captureRef: (view: View, options: { format: 'png'; quality: number }) => Promise<string>;
  releaseCapture: (fileUrl: string) => void;
}

const loadLibrary = (): ViewShotLibrary => require('react-native-view-shot');
