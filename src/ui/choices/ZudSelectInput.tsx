import { useRef, useState } from 'react';
import { useZudTheme } from '@/core';
import { ListPicker, type ListPickerHandle } from '@/sdk/list-picker';
import { getInputHeight } from '@/ui/inputs/getInputHeight';
import { ZudInputLayout, type ZudInputLayoutProps } from '@/ui/inputs/ZudInputLayout';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import type { ChoiceItem, ChoiceValue } from './ChoiceItem';

export type ZudSelectInputProps<Value> = Omit<
  ZudInputLayoutProps,
  'children' | 'hasValue' | 'isFocused' | 'onPressBox'
> & {
  items: readonly ChoiceItem<Value>[];
  value?: Value | null;
  /** Gets null for the empty option. */
  onChange: (value: Value | null) => void;
  disabled?: boolean;
  /** Leaves out the empty option, with which a choice can be taken back. */
  hideNullOption?: boolean;
  accessibilityLabel?: string;
  testID?: string;
};

export function ZudSelectInput<Value extends ChoiceValue>({
  items,
  value = null,
  onChange,
  disabled = false,
  hideNullOption = false,
  iconRight = { name: 'chevron-down' },
  accessibilityLabel,
  testID,
  ...layout
}: ZudSelectInputProps<Value>) {
  const { colors, fonts } = useZudTheme();
  const { isTablet } = useGetDeviceType();
  const [isOpen, setIsOpen] = useState(false);
  const picker = useRef<ListPickerHandle>(null);
  const { fontSize, height } = getInputHeight(isTablet);

  return (
    <ZudInputLayout
      hasValue={items.some(item => item.value === value)}
      isFocused={isOpen}
      disabled={disabled}
      iconRight={iconRight}
      onPressBox={() => picker.current?.open()}
      {...layout}
    >
      <ListPicker<Value | null>
        ref={picker}
        items={hideNullOption ? items : [{ label: '', value: null, color: colors.gray }, ...items]}
        value={value}
        onChange={onChange}
        disabled={disabled}
        onOpen={() => setIsOpen(true)}
        onClose={() => setIsOpen(false)}
        accessibilityLabel={accessibilityLabel ?? layout.label ?? layout.placeholder}
        testID={testID}
        style={{
          ...fonts.regular,
          fontSize,
          height,
          lineHeight: height,
          color: disabled ? colors.info : colors.text,
        }}
      />
    </ZudInputLayout>
  );
}
