import { TouchableRipple } from 'react-native-paper';
import { transparentize } from '@/common';
import { useZudTheme } from '@/core';
import { ZudIcon } from '@/ui/icons/ZudIcon';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudText } from '@/ui/text/ZudText';

export type ZudCheckboxProps = {
  label?: string;
  isSelected: boolean;
  onChange: (isSelected: boolean) => void;
  disabled?: boolean;
  /** Stands before the label. */
  labelIcon?: string;
  /** Around the whole row, in units of spacing. */
  padding?: number;
  testID?: string;
  accessibilityLabel?: string;
};

export function ZudCheckbox({
  label,
  isSelected,
  onChange,
  disabled = false,
  labelIcon,
  padding = 2,
  testID,
  accessibilityLabel = label,
}: ZudCheckboxProps) {
  const { colors } = useZudTheme();
  const rippleColor = transparentize(colors.primary, 0.1);

  return (
    <ZudContainer borderRadius="sm" overflow="hidden">
      <TouchableRipple
        testID={testID}
        accessibilityRole="checkbox"
        accessibilityLabel={accessibilityLabel}
        aria-checked={isSelected}
        disabled={disabled}
        onPress={() => onChange(!isSelected)}
        rippleColor={rippleColor}
        underlayColor={rippleColor}
        style={{ opacity: disabled ? 0.4 : 1 }}
      >
        <ZudContainer flexDirection="row" alignItems="center" padding={padding} gap={4}>
          <ZudIcon
            icon={isSelected ? 'checkbox-marked' : 'checkbox-blank-outline'}
            color={isSelected ? 'accentText' : 'info'}
            size="xs"
          />
          <ZudContainer flexDirection="row" alignItems="center" gap={2} flexShrink={1}>
            {labelIcon && <ZudIcon icon={labelIcon} color="black" size="xs" />}
            <ZudText.BodyMd color="black" style={{ flexShrink: 1 }}>
              {label}
            </ZudText.BodyMd>
          </ZudContainer>
        </ZudContainer>
      </TouchableRipple>
    </ZudContainer>
  );
}
