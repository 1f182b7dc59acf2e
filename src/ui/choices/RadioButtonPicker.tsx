import { Pressable } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { ZudContainer, type ZudContainerProps } from '@/ui/layout/ZudContainer';
import { EkText } from '@/ui/text/EkText';
import type { ChoiceItem, ChoiceValue } from './ChoiceItem';

type RadioButtonPickerProps<Value> = Pick<ZudContainerProps, 'flexDirection' | 'testID'> & {
  value?: Value | null;
  items: readonly ChoiceItem<Value>[];
  onChange: (value: Value) => void;
};

export function RadioButtonPicker<Value extends ChoiceValue>({
  value: chosen,
  items,
  onChange,
  ...layout
}: RadioButtonPickerProps<Value>) {
  const { colors } = useZudTheme();
  const chosenColor = colors.accentText;

  return (
    <ZudContainer accessibilityRole="radiogroup" {...layout}>
      {items.map(({ label, value }) => {
        const isChosen = value === chosen;
        return (
          <Pressable
            key={value}
            testID={TEST_IDS.RadioButtonPicker_Pressable}
            accessibilityRole="radio"
            accessibilityLabel={label}
            aria-checked={isChosen}
            onPress={() => onChange(value)}
            style={{ flexDirection: 'row', alignItems: 'center' }}
          >
            <Icon
              name={isChosen ? 'radiobox-marked' : 'radiobox-blank'}
              iconColor={isChosen ? chosenColor : colors.gray}
              style={{ padding: 6 }}
              testID={TEST_IDS.RadioButtonPicker_RadioButtonAndroid}
            />
            <EkText
              size={16}
              testID={TEST_IDS.RadioButtonPicker_EkText_OptionLabel}
              style={[{ padding: 5, flexShrink: 1 }, isChosen && { fontWeight: 'bold', color: chosenColor }]}
            >
              {label}
            </EkText>
          </Pressable>
        );
      })}
    </ZudContainer>
  );
}
