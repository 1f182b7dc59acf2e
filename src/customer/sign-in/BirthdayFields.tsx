import { useFormContext, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { GroupLabel, ZudFormTextInput } from '@/ui';
import { type Birthday, type BirthdayPart, isBirthdayBegun, isValidBirthdayPart } from './birthday';

/** A birthday in three fields. The cursor moves on by itself where no further digit can follow. */
export function BirthdayFields({ defaultValue }: { defaultValue: Birthday }) {
  const { setFocus } = useFormContext<Birthday>();
  const [birthdate_month, birthdate_day, birthdate_year] = useWatch<Birthday, readonly BirthdayPart[]>({ name: PARTS });
  const required = isBirthdayBegun({ birthdate_month, birthdate_day, birthdate_year });

  const field = (name: BirthdayPart) => ({
    name,
    required,
    defaultValue: defaultValue[name],
    watchDefaultValue: false,
    keyboardType: 'number-pad' as const,
    rules: {
      validate: (_: string, values: Partial<Birthday>) => isValidBirthdayPart(name, values),
      deps: PARTS.filter(part => part !== name),
    },
  });
  const goOnFrom = (greatestFirstDigit: number, next: BirthdayPart) => (text: string) => {
    if (text.length >= 2 || Number(text) > greatestFirstDigit) setFocus(next);
  };

  return (
    <View style={{ width: '100%', marginTop: 4 }}>
      <View testID={TEST_IDS.UserInfoForm_GroupLabel_Birthday}>
        <GroupLabel>Birthday</GroupLabel>
      </View>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <View style={{ flex: 1 }}>
          <ZudFormTextInput
            {...field('birthdate_month')}
            testID={TEST_IDS.UserInfoForm_FormRowInput_Month}
            label="Month"
            placeholder="##"
            onChangeText={goOnFrom(1, 'birthdate_day')}
          />
        </View>
        <View style={{ flex: 1 }}>
          <ZudFormTextInput
            {...field('birthdate_day')}
            testID={TEST_IDS.UserInfoForm_FormRowInput_Day}
            label="Day"
            placeholder="##"
            onChangeText={goOnFrom(3, 'birthdate_year')}
          />
        </View>
        <View style={{ flex: 1.4 }}>
          <ZudFormTextInput
            {...field('birthdate_year')}
            testID={TEST_IDS.UserInfoForm_FormRowInput_Year}
            label="Year"
            placeholder="####"
          />
        </View>
      </View>
    </View>
  );
}

const PARTS = ['birthdate_month', 'birthdate_day', 'birthdate_year'] as const satisfies BirthdayPart[];
