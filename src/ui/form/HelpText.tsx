import { type ReactNode, useEffect, useState } from 'react';
import { type FieldError, get, useFormState } from 'react-hook-form';
import { type StyleProp, type TextStyle, useWindowDimensions, View } from 'react-native';
import { HelperText } from 'react-native-paper';
import Animated, { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { DevLogger, TEST_IDS } from '@/core';
import { FieldErrorText } from './FieldErrorText';

type HelpTextProps = {
  /** "validation" shows the error messages of the fields that `name` or `names` name. */
  type?: 'info' | 'error' | 'validation';
  name?: string;
  names?: readonly string[];
  style?: StyleProp<TextStyle>;
  testID?: string;
  children?: ReactNode;
};

export function HelpText({
  type = 'info',
  name,
  names,
  style,
  testID = TEST_IDS.HelpText_HelperText,
  children,
}: HelpTextProps) {
  if (type !== 'validation') {
    return (
      <HelperText type={type} style={style} testID={testID}>
        {children}
      </HelperText>
    );
  }

  const fields = name ? [name] : names;
  if (!fields) {
    DevLogger.error('FormRow.HelpText: `type="validation"` requires the `name` or `names` prop to be set');
  }
  return fields?.map(field => <ValidationLine key={field} name={field} style={style} testID={testID} />);
}

type ValidationLineProps = { name: string; style?: StyleProp<TextStyle>; testID: string };

function ValidationLine({ name, style, testID }: ValidationLineProps) {
  const { fontScale } = useWindowDimensions();
  const message = useErrorMessage(name);
  // The last message stays in sight while the line closes.
  const [shownMessage, setShownMessage] = useState(message);
  if (message && message !== shownMessage) setShownMessage(message);

  const [textHeight, setTextHeight] = useState(LINE_HEIGHT * fontScale);
  const height = useSharedValue(0);
  const opacity = useSharedValue(0);
  useEffect(() => {
    height.set(withTiming(message ? textHeight : 0, { duration: 200, easing: Easing.inOut(Easing.cubic) }));
    opacity.set(withTiming(message ? 1 : 0, { duration: 200, easing: Easing.linear }));
  }, [message, textHeight, height, opacity]);

  return (
    <Animated.View style={{ overflow: 'hidden', height, opacity }} aria-hidden={!message}>
      {/* Outside the flow, where the closing line doesn't press it together. */}
      <View
        style={{ position: 'absolute', left: 0, right: 0 }}
        onLayout={event => setTextHeight(event.nativeEvent.layout.height)}
      >
        <FieldErrorText style={[style, { paddingBottom: 0 }]} testID={testID}>
          {shownMessage}
        </FieldErrorText>
      </View>
    </Animated.View>
  );
}

const LINE_HEIGHT = 20;

function useErrorMessage(name: string) {
  const { errors } = useFormState({ name });
  const error: FieldError | undefined = get(errors, name);
  return error?.message;
}
