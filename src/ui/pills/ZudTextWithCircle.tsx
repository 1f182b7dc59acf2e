import type { ZudColorType } from '@/ui/layout/getZudFontColor';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import { ZudText } from '@/ui/text/ZudText';
import { ZudCircle } from './ZudCircle';

export function ZudTextWithCircle({ text, colorType }: { text: string; colorType: ZudColorType }) {
  return (
    <ZudContainer flexDirection="row" alignItems="center">
      <ZudCircle colorType={colorType} size="sm" />
      <ZudSpacer width={10} />
      <ZudText.ButtonTextMd style={{ flexShrink: 1 }}>{text}</ZudText.ButtonTextMd>
    </ZudContainer>
  );
}
