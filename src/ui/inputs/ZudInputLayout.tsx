import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { getSpacing } from '@/ui/layout/getSpacing';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import { ZudText } from '@/ui/text/ZudText';
import { getInputHeight } from './getInputHeight';
import { OldZudIconButton, type OldZudIconButtonProps } from './OldZudIconButton';
import { ZudHelperText } from './ZudHelperText';

export type ZudInputLayoutProps = {
  label?: string;
  /** Stands beside the label, or below it where there is no room. */
  labelAction?: ReactNode;
  /** Shown in the box while the input is empty and not focused. */
  placeholder?: string;
  hasValue?: boolean;
  required?: boolean;
  isError?: boolean;
  helperText?: string;
  isFocused?: boolean;
  disabled?: boolean;
  numberOfLines?: number;
  hideBorder?: boolean;
  iconLeft?: OldZudIconButtonProps;
  iconRight?: OldZudIconButtonProps;
  /** A press in the box beside the input, which is lower than a finger is wide. */
  onPressBox?: () => void;
  onTouchBox?: ViewProps['onTouchStart'];
  children?: ReactNode;
};

/** The frame that the kit's inputs are drawn in. */
export function ZudInputLayout({
  label,
  labelAction,
  placeholder,
  hasValue = false,
  required = false,
  isError = false,
  helperText,
  isFocused = false,
  disabled = false,
  numberOfLines = 1,
  hideBorder = false,
  iconLeft,
  iconRight,
  onPressBox,
  onTouchBox,
  children,
}: ZudInputLayoutProps) {
  const { isTablet } = useGetDeviceType();
  const { height } = getInputHeight(isTablet, numberOfLines);
  const focusColor = isFocused ? 'primaryDark' : 'borderGray';

  return (
    <ZudContainer fullWidth gap={2}>
      {label && (
        <ZudContainer flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between">
          <ZudText.BodySm color={isError ? 'error' : 'primaryDark'}>{required ? `${label}*` : label}</ZudText.BodySm>
          {labelAction}
        </ZudContainer>
      )}
      <ZudContainer
        backgroundColor={disabled ? 'gray300' : 'white'}
        borderRadius="sm"
        borderWidth={hideBorder ? 0 : 1}
        borderColor={isError ? 'error' : focusColor}
      >
        <View
          style={[styles.box, hideBorder && styles.unframed]}
          onStartShouldSetResponder={() => true}
          onResponderRelease={onPressBox}
          onTouchStart={onTouchBox}
        >
          {iconLeft && (
            <>
              <OldZudIconButton accessibilityLabel="Left-sided icon button" {...iconLeft} />
              <ZudSpacer width={8} />
            </>
          )}
          <View style={[styles.input, { height }]}>
            {children}
            {!hasValue && !isFocused && placeholder && (
              <View style={[styles.placeholder, numberOfLines === 1 && styles.centered]}>
                <ZudText.BodyMd color="info" allowFontScaling={false} numberOfLines={numberOfLines}>
                  {placeholder}
                </ZudText.BodyMd>
              </View>
            )}
          </View>
          {iconRight && <OldZudIconButton accessibilityLabel="Right-sided icon button" {...iconRight} />}
        </View>
      </ZudContainer>
      <ZudHelperText message={helperText} type={isError ? 'error' : 'info'} />
    </ZudContainer>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: getSpacing(3),
    paddingHorizontal: getSpacing(4),
  },
  // In line with the label, and narrow phones have no width to spare.
  unframed: { paddingHorizontal: 0 },
  input: { flex: 1, justifyContent: 'center' },
  placeholder: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  centered: { justifyContent: 'center' },
});
