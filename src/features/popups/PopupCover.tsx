import { ZudImage } from '@/ui';

/** The picture at the top of a popup. It has its height before it is loaded, so that nothing moves. */
export function PopupCover({ uri, testID }: { uri: string; testID?: string }) {
  return <ZudImage testID={testID} uri={uri} height={195} resizeMode="cover" borderRadius="none" />;
}
