import { ECodeType, EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import type { WashCode } from '@/features/activity/WashCode';
import type { CodeSize } from './codeSizes';
import { TextTypeCode } from './TextTypeCode';
import { VOvevHeader } from './VOvevHeader';
import { ZudBarCode } from './ZudBarCode';
import { ZudEdgeDeviceActivatedIndicator } from './ZudEdgeDeviceActivatedIndicator';
import { ZudQRCode } from './ZudQRCode';

interface CodeDisplayControlProps {
  code: WashCode;
  /** How the site takes codes. */
  codeType?: ECodeType | null;
  disableVOvevText?: boolean;
  size?: CodeSize;
}

export function CodeDisplayControl({ code, codeType, disableVOvevText, size }: CodeDisplayControlProps) {
  const text = useConfigurableText();
  const { scan_code_override: scanCodeOverride, name, is_dynamic_code: isDynamicCode } = code;

  switch (codeType) {
    case ECodeType.BarCode:
      return <ZudBarCode scanCodeOverride={scanCodeOverride} codeName={name} size={size} />;
    case ECodeType.QRCode:
      return (
        <ZudQRCode scanCodeOverride={scanCodeOverride} codeName={name} isDynamicCode={isDynamicCode} size={size} />
      );
    case ECodeType.Text:
      return <TextTypeCode value={name} />;
    case ECodeType.ScanCode:
      return disableVOvevText ? null : <VOvevHeader />;
    case ECodeType.EdgeDeviceVacuum:
      return (
        <ZudEdgeDeviceActivatedIndicator
          text={text(EConfigurableText.VacuumActivatedTitle, 'Your vacuum is running', 'mayBeEmpty')}
        />
      );
    default:
      return null;
  }
}
