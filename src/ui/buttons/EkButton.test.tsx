import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Surface } from 'react-native-paper';
import { errorReports } from '@/sdk/error-reports';
import { share } from '@/sdk/share';
import { FormComponent } from '@/ui/form/FormComponent';
import { ZudFormTextInput } from '@/ui/inputs/ZudFormTextInput';
import { EkButton, type EkButtonProps } from './EkButton';
import { EkFormSubmitIconButton } from './EkFormSubmitIconButton';
import { EkShareButton } from './EkShareButton';
import { MatButton } from './MatButton';

jest.mock('@/sdk/share', () => ({ share: jest.fn() }));

test.each<[string, Partial<EkButtonProps>, object]>([
  ['filled in the accent', {}, { backgroundColor: '#c14445', label: '#FFF' }],
  ['readable on white', { color: '#FFF' }, { backgroundColor: '#FFF', label: '#000' }],
  ['grey when disabled, whatever its colour', { color: '#FFF', disabled: true }, { backgroundColor: '#d3d3d3' }],
  ['outlined in its colour', { mode: 'outlined', color: '#123456' }, { borderColor: '#123456', label: '#123456' }],
  ['as round as the theme says', { style: { borderRadius: 1 } }, { borderRadius: 48 }],
])('an older button is %s', (_, props, look) => {
  renderWithTheme(<EkButton {...props}>Pay</EkButton>);
  const style = StyleSheet.flatten(screen.UNSAFE_getByType(Surface).props.style);
  const label = StyleSheet.flatten(screen.getByText('Pay').props.style).color;
  expect({ ...style, label }).toMatchObject(look);
});

test('a `MatButton` shows a spinner in place of its icon and can still be pressed, unless it is disabled', () => {
  const onPress = jest.fn();
  const { rerender } = renderWithTheme(
    <MatButton icon="car" loading onPress={onPress}>
      Look up
    </MatButton>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Look up', busy: true }));
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(
    <MatButton disabled onPress={onPress}>
      Look up
    </MatButton>,
  );
  const button = screen.getByRole('button', { name: 'Look up', disabled: true });
  fireEvent.press(button);
  fireEvent(button, 'magicTap');
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a submit icon waits for a change in the form', async () => {
  const submitFormAction = jest.fn();
  renderWithTheme(
    <FormComponent>
      <ZudFormTextInput name="city" label="City" defaultValue="Provo" />
      <EkFormSubmitIconButton icon="check" submitFormAction={submitFormAction} />
    </FormComponent>,
  );
  const submit = () => act(async () => void fireEvent.press(screen.getByRole('button', { name: 'check' })));
  await submit();
  expect(submitFormAction).not.toHaveBeenCalled();

  await act(async () => fireEvent.changeText(screen.getByLabelText('City'), 'Orem'));
  await submit();
  expect(submitFormAction).toHaveBeenCalledWith({ city: 'Orem' }, expect.anything());
});

test('a share sheet that fails is reported, and the button can be pressed again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.mocked(share).mockRejectedValueOnce(new Error('No share sheet'));
  const content = { title: 'Wash with me', message: 'Use my code' };
  renderWithTheme(<EkShareButton shareContent={content} shareOptions={{ subject: 'A code' }} />);
  const press = () => act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Share' })));

  await press();
  expect(errorReports.capture).toHaveBeenCalledTimes(1);
  await press();
  expect(share).toHaveBeenCalledTimes(2);
  expect(share).toHaveBeenLastCalledWith(content, { subject: 'A code' });
});
