import { useState } from 'react';
import { Pressable } from 'react-native';
import { DatePickerDialog, type DatePickerMode } from '@/sdk/date-picker';
import { getInputHeight } from '@/ui/inputs/getInputHeight';
import { ZudInputLayout, type ZudInputLayoutProps } from '@/ui/inputs/ZudInputLayout';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudText } from '@/ui/text/ZudText';

export type ZudDatePickerProps = Omit<ZudInputLayoutProps, 'children' | 'hasValue' | 'isFocused' | 'onPressBox'> & {
  value?: Date | null;
  onDateChange: (date: Date) => void;
  /** Called when the dialog closes, with or without a new date. */
  onBlur?: () => void;
  disabled?: boolean;
  minimumDate?: Date;
  maximumDate?: Date;
  mode?: DatePickerMode;
  formatDate?: (date: Date) => string;
};

export function ZudDatePicker({
  value,
  onDateChange,
  onBlur,
  disabled = false,
  minimumDate,
  maximumDate,
  mode = 'date',
  iconRight = { name: 'calendar' },
  formatDate = writeDate,
  ...layout
}: ZudDatePickerProps) {
  const { isTablet } = useGetDeviceType();
  const [isOpen, setIsOpen] = useState(false);
  const open = () => setIsOpen(!disabled);
  const text = value ? formatDate(value) : '';

  return (
    <ZudInputLayout
      hasValue={Boolean(value)}
      isFocused={isOpen}
      disabled={disabled}
      iconRight={{ ...iconRight, onPress: undefined }}
      onPressBox={open}
      {...layout}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[layout.label, text].filter(Boolean).join(', ')}
        disabled={disabled}
        onPress={open}
        style={{ height: getInputHeight(isTablet).height, justifyContent: 'center' }}
      >
        <ZudText.BodyMd color={disabled ? 'info' : 'black'} allowFontScaling={false} numberOfLines={1}>
          {text}
        </ZudText.BodyMd>
      </Pressable>
      {isOpen && (
        <DatePickerDialog
          value={value ?? new Date()}
          mode={mode}
          minimumDate={minimumDate}
          maximumDate={maximumDate}
          accessibilityLabel={layout.label}
          onAnswer={date => {
            if (date) onDateChange(date);
            setIsOpen(false);
            onBlur?.();
          }}
        />
      )}
    </ZudInputLayout>
  );
}

const writeDate = (date: Date) => date.toLocaleDateString();
