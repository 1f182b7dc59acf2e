import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Button, Keyboard, TextInput as NativeTextInput, Platform, View } from 'react-native';
import { TextInput } from 'react-native-paper';
import type { ReactTestInstance } from 'react-test-renderer';
import { PASSWORD_VALIDATORS } from '@/common';
import { ZudFormSubmitButton } from '@/ui/buttons/ZudFormSubmitButton';
import { ZudFormSelectInput } from '@/ui/choices/ZudFormSelectInput';
import { ZudFormCounter } from '@/ui/counters/ZudFormCounter';
import { FormComponent } from '@/ui/form/FormComponent';
import { dismissKeyboard } from '@/ui/keyboard/dismissKeyboard';
import { EkFormTextInput } from './EkFormTextInput';
import { VerificationList } from './VerificationList';
import { ZudFormPasswordInput } from './ZudFormPasswordInput';
import { ZudFormTextInput } from './ZudFormTextInput';

test('a field shows its broken rule in place of the hint, and is sent once it is mended', async () => {
  const { send } = await renderForm(
    <ZudFormTextInput name="zip" label="Zip" helperText="Five digits" rules={{ required: 'Required' }} />,
  );
  expect(screen.getByText('Zip*')).toBeVisible();
  expect(screen.getByText('Five digits')).toBeVisible();

  fireEvent.changeText(screen.getByLabelText('Zip'), '1');
  fireEvent.changeText(screen.getByLabelText('Zip'), '');
  expect(await screen.findByText('Required')).toBeVisible();
  expect(await send()).toBeUndefined();

  fireEvent.changeText(screen.getByLabelText('Zip'), '12345');
  expect(await screen.findByText('Five digits')).toBeVisible();
  expect(await send()).toEqual({ zip: '12345' });
});

test('a default that arrives late replaces what was typed, unless it is not watched', async () => {
  const draw = (name?: string) => (
    <>
      <ZudFormTextInput name="first" label="First" defaultValue={name} />
      <ZudFormTextInput name="last" label="Last" defaultValue={name} watchDefaultValue={false} />
    </>
  );
  const { update } = await renderForm(draw());
  fireEvent.changeText(screen.getByLabelText('First'), 'typed');
  fireEvent.changeText(screen.getByLabelText('Last'), 'typed');

  await update(draw('loaded'));
  expect(screen.getByLabelText('First').props.value).toBe('loaded');
  expect(screen.getByLabelText('Last').props.value).toBe('typed');
});

test('a default that arrives late can be sent as it is', async () => {
  const draw = (code?: string) => (
    <ZudFormTextInput name="code" label="Code" defaultValue={code} rules={{ required: 'Required' }} />
  );
  const { update, send } = await renderForm(draw());
  expect(await send()).toBeUndefined();
  expect(screen.queryByText('Required')).toBeNull();

  await update(draw('A1'));
  expect(await send()).toEqual({ code: 'A1' });
});

test('a default that breaks a rule says so at once', async () => {
  await renderForm(
    <ZudFormTextInput
      name="code"
      label="Code"
      defaultValue="1"
      rules={{ minLength: { value: 2, message: 'Too short' } }}
    />,
  );
  expect(await screen.findByText('Too short')).toBeVisible();
});

test('a field that its rules disable takes no text but is sent with the others', async () => {
  const { send } = await renderForm(
    <>
      <ZudFormTextInput name="email" label="Email" defaultValue="a@b.co" rules={{ disabled: true }} />
      <ZudFormTextInput name="name" label="Name" />
    </>,
  );
  expect(screen.getByLabelText('Email')).toBeDisabled();

  fireEvent.changeText(screen.getByLabelText('Name'), 'Ann');
  expect(await send()).toEqual({ email: 'a@b.co', name: 'Ann' });
});

test.each([
  ['ZudFormTextInput', ZudFormTextInput],
  ['EkFormTextInput', EkFormTextInput],
])('%s stores what the formatter gives, or the text as typed when it gives nothing', async (_, Input) => {
  const onChangeText = jest.fn();
  await renderForm(
    <Input
      name="plate"
      label="Plate"
      formatValue={text => (text === 'keep' ? null : text.toUpperCase())}
      onChangeText={onChangeText}
    />,
  );
  for (const text of ['ab1', 'keep']) fireEvent.changeText(screen.getByLabelText('Plate'), text);

  expect(onChangeText.mock.calls).toEqual([['AB1'], ['keep']]);
  expect(screen.getByLabelText('Plate').props.value).toBe('keep');
  expect(screen.getByLabelText('Plate').props.keyboardType).toBe('visible-password');
});

test.each([
  ['ZudFormTextInput', ZudFormTextInput],
  ['EkFormTextInput', EkFormTextInput],
])('%s reads the number pads of other languages, and leaves names as they are', async (_, Input) => {
  const { send } = await renderForm(
    <>
      <Input name="tip" label="Tip" keyboardType="decimal-pad" />
      <Input name="zip" label="Zip" keyboardType="number-pad" />
      <Input name="name" label="Name" />
    </>,
  );
  fireEvent.changeText(screen.getByLabelText('Tip'), '٢٫٥٠');
  fireEvent.changeText(screen.getByLabelText('Zip'), '۵۳۷۰۳');
  fireEvent.changeText(screen.getByLabelText('Name'), 'سارة ٢');
  expect(await send()).toEqual({ tip: '2.50', zip: '53703', name: 'سارة ٢' });
});

test('any element can stand at the right end of a field', async () => {
  const scan = jest.fn();
  await renderForm(
    <>
      <EkFormTextInput name="code" label="Code" customRight={<Button title="Scan" onPress={scan} />} />
      <EkFormTextInput name="plate" label="Plate" customRight={<TextInput.Affix text="optional" />} />
    </>,
  );
  fireEvent.press(screen.getByText('Scan'));
  expect(scan).toHaveBeenCalled();
  expect(screen.getByText('optional')).toBeTruthy();
});

test('a password is hidden until asked for, and its rules are checked while it is typed', async () => {
  await renderForm(
    <ZudFormPasswordInput name="password" label="Password">
      {password => <VerificationList value={password} validators={PASSWORD_VALIDATORS} />}
    </ZudFormPasswordInput>,
  );
  expect(screen.getAllByLabelText(/: not met$/)).toHaveLength(PASSWORD_VALIDATORS.length);

  fireEvent.changeText(screen.getByLabelText('Password'), 'abcdefg1');
  expect(screen.getAllByLabelText(/: met$/).map(rule => rule.props.accessibilityLabel)).toEqual([
    'At least 8 characters: met',
    'At least 1 lowercase letter: met',
    'At least 1 number: met',
  ]);

  expect(screen.getByLabelText('Password').props.secureTextEntry).toBe(true);
  fireEvent.press(screen.getByLabelText('Show password'));
  expect(screen.getByLabelText('Password').props.secureTextEntry).toBe(false);
});

test.each([
  ['Show password', 'open'],
  ['Plate', 'open'],
  ['Washes', 'open'],
  ['Increase Washes', 'closed'],
  ['State', 'closed'],
])('a touch on "%s" leaves the keyboard %s', async (label, keyboard) => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  await renderForm(
    <View onTouchStart={dismissKeyboard}>
      <ZudFormPasswordInput name="password" label="Password" />
      <EkFormTextInput name="plate" label="Plate" />
      <ZudFormCounter name="washes" label="Washes" />
      <ZudFormSelectInput name="state" label="State" items={[]} />
    </View>,
  );
  // Devices pass it on from view to view.
  const touch = { nativeEvent: {} };
  for (let view: ReactTestInstance | null = screen.getByLabelText(label); view; view = view.parent) {
    if (typeof view.type === 'string') view.props.onTouchStart?.(touch);
  }
  expect(dismiss.mock.calls.length > 0 ? 'closed' : 'open').toBe(keyboard);
});

test("a press on a field's frame brings back the keyboard that Android's back key has taken", async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await renderForm(<ZudFormTextInput name="site" label="Site" />);
  const { blur, focus } = NativeTextInput.prototype as unknown as Record<'blur' | 'focus', jest.Mock>;
  fireEvent(screen.getByLabelText('Site'), 'responderRelease');
  // A field that still has the focus can't get it anew.
  expect(blur.mock.invocationCallOrder[0]).toBeLessThan(focus.mock.invocationCallOrder[0] ?? 0);
});

async function renderForm(fields: ReactElement) {
  const onSend = jest.fn();
  const draw = (content: ReactElement) => (
    <FormComponent>
      {content}
      <ZudFormSubmitButton label="Send" checkIsDirty={false} submitFormAction={onSend} />
    </FormComponent>
  );
  const { rerender } = renderWithTheme(draw(fields));
  // The form finds out whether it is valid.
  await act(async () => {});
  return {
    update: (changed: ReactElement) => act(async () => rerender(draw(changed))),
    /** Gives what went out. */
    send: async () => {
      await act(async () => {});
      await act(async () => fireEvent.press(screen.getByText('Send')));
      return onSend.mock.lastCall?.[0];
    },
  };
}
