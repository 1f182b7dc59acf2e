import { useFormContext } from 'react-hook-form';
import { useOnChange } from '@/core';
import { useGetDeviceType, ZudContainer, ZudFormKeypad, type ZudKeypadSubmitResult, ZudSpacer, ZudText } from '@/ui';

interface AttendantPinInputTemplateProps {
  title?: string;
  subtitle?: string;
  showTitle?: boolean;
  pinLength: number;
  /** Called with the last digit. */
  onSubmit: (pin: string) => Promise<ZudKeypadSubmitResult>;
  /** The field that holds the digits. */
  formName?: string;
  /** Forgets the digits when `isVisible` ends. */
  resetFormOnVisible?: boolean;
  isVisible?: boolean;
}

/** The pad for an attendant's PIN, with what it is for. Needs a form around it. */
export function AttendantPinInputTemplate({
  title,
  subtitle,
  showTitle = true,
  pinLength,
  onSubmit,
  formName = 'pin',
  resetFormOnVisible = false,
  isVisible = true,
}: AttendantPinInputTemplateProps) {
  const { reset } = useFormContext();
  const { isTablet } = useGetDeviceType();

  useOnChange(() => {
    if (!isVisible && resetFormOnVisible) reset();
  }, [isVisible]);

  return (
    <ZudContainer alignItems="center">
      {showTitle && title && (
        <>
          <ZudText.H5 color="primaryDark" fontWeight="bold" align="center" role="heading">
            {title}
          </ZudText.H5>
          <ZudText.BodyMd color="grayDark" align="center">
            {subtitle}
          </ZudText.BodyMd>
          <ZudSpacer height={isTablet ? 32 : 24} />
        </>
      )}
      {!showTitle && (
        <>
          <ZudText.BodyMd color="grayDark" align="center">
            {subtitle}
          </ZudText.BodyMd>
          <ZudSpacer height={16} />
        </>
      )}
      <ZudFormKeypad name={formName} nodeLength={pinLength} onSubmit={onSubmit} />
    </ZudContainer>
  );
}
