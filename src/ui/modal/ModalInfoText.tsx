import { ZudText } from '@/ui/text/ZudText';

/** What a dialog says above its buttons. */
export function ModalInfoText({ text }: { text?: string }) {
  return text ? (
    <ZudText.BodyMd color="gray700" align="center">
      {text}
    </ZudText.BodyMd>
  ) : null;
}
