import { Children, isValidElement, type PropsWithChildren, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '@/core';
import { Checkboxes } from '@/ui/choices/Checkboxes';
import { FormCheckbox } from '@/ui/choices/FormCheckbox';
import { FormSwitch } from '@/ui/choices/FormSwitch';
import { NetPromoterScore } from '@/ui/choices/NetPromoterScore';
import { RadioButtons } from '@/ui/choices/RadioButtons';
import { Select } from '@/ui/choices/Select';
import { Icon } from '@/ui/icons/Icon';
import { EkFormTextInput } from '@/ui/inputs/EkFormTextInput';
import { PasswordInput } from '@/ui/inputs/PasswordInput';
import { GroupLabel } from './GroupLabel';
import { HelpText } from './HelpText';

type FormRowProps = PropsWithChildren<{
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  testID?: string;
}>;

/**
 * Puts each child in its place by its kind: the label above, the icon to the left, the inputs side by side, and below
 * them the other controls and the messages. Of a kind that has one place only, the last child is shown.
 */
export const FormRow = Object.assign(Row, {
  GroupLabel,
  HelpText,
  Icon,
  Input: EkFormTextInput,
  PasswordInput,
  Select,
  Checkbox: FormCheckbox,
  RadioButtons,
  Checkboxes,
  Switch: FormSwitch,
  NetPromoterScore,
});

function Row({ style, iconStyle, testID, children }: FormRowProps) {
  const slots = sortIntoSlots(children);
  const icon = slots.icon.at(-1);
  const groupLabel = slots.groupLabel.at(-1);

  return (
    <>
      {groupLabel && (
        <View testID={TEST_IDS.FormRow_View_GroupLabel} style={{ marginBottom: 4, alignSelf: 'flex-start' }}>
          {groupLabel}
        </View>
      )}
      <View testID={testID} style={[{ flexDirection: 'row', width: '100%' }, style]}>
        {icon && (
          <View
            testID={TEST_IDS.FormRow_View_Icon}
            style={[{ height: 48, marginRight: 12, justifyContent: 'center', alignItems: 'center' }, iconStyle]}
          >
            {icon}
          </View>
        )}
        <View style={{ flex: 1 }}>
          <View testID={TEST_IDS.FormRow_View_Icon} style={{ flexDirection: 'row', gap: 4 }}>
            {slots.input.map(input => (
              <View key={input.key} testID={TEST_IDS.FormRow_View_Input} style={{ flex: 1 }}>
                {input}
              </View>
            ))}
          </View>
          {slots.password.at(-1)}
          {slots.checkbox.at(-1)}
          {slots.switch.at(-1)}
          {slots.other.at(-1)}
          {slots.helpText}
        </View>
      </View>
    </>
  );
}

type Slot = 'groupLabel' | 'icon' | 'input' | 'password' | 'checkbox' | 'switch' | 'other' | 'helpText';

const SLOTS = new Map<ReactElement['type'], Slot>([
  [GroupLabel, 'groupLabel'],
  [Icon, 'icon'],
  [EkFormTextInput, 'input'],
  [Checkboxes, 'input'],
  [RadioButtons, 'input'],
  [Select, 'input'],
  [NetPromoterScore, 'input'],
  [PasswordInput, 'password'],
  [FormCheckbox, 'checkbox'],
  [FormSwitch, 'switch'],
  [HelpText, 'helpText'],
]);

function sortIntoSlots(children: ReactNode) {
  const slots: Record<Slot, ReactElement[]> = {
    groupLabel: [],
    icon: [],
    input: [],
    password: [],
    checkbox: [],
    switch: [],
    other: [],
    helpText: [],
  };
  for (const child of Children.toArray(children)) {
    if (isValidElement(child)) slots[SLOTS.get(child.type) ?? 'other'].push(child);
  }
  return slots;
}
