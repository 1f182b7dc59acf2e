import { PHONE, renderWithTheme, TABLET } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, useLayoutEffect, useState } from 'react';
import { DeviceEventEmitter, Platform, StyleSheet, Text } from 'react-native';
import { TEST_IDS } from '@/core';
import { ZudFormTextInput } from '@/ui/inputs/ZudFormTextInput';
import { ZudTextInput } from '@/ui/inputs/ZudTextInput';
import { ZudModal } from './ZudModal';

jest.useFakeTimers();

test('on a phone the close button lets the sheet go down, then tells the owner once', () => {
  const onDismiss = jest.fn();
  renderModal({ header: { titleText: 'Tip' }, onDismiss });

  fireEvent.press(screen.getByLabelText('Close'));
  expect(onDismiss).not.toHaveBeenCalled();
  wait(2000);
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Tip')).toBeNull();
});

test.each([
  ['a sheet on a phone', PHONE, undefined, true],
  ['a box on a tablet', TABLET, undefined, false],
  ['a box on a phone when the sheet is not asked for', PHONE, { enablePanDownToClose: false }, false],
])('it is %s', (_, window, bottomSheetConfig, isSheet) => {
  renderModal({ onDismiss: () => {}, bottomSheetConfig }, window);
  expect(screen.queryAllByLabelText('Dismiss')).toHaveLength(isSheet ? 1 : 0);
});

test('screen readers find nothing beside a box: they would press its middle instead, where its buttons lie', () => {
  renderModal({ onDismiss: () => {}, actionsConfig: { actions: [{ label: 'Pay' }] } }, TABLET);
  expect(screen.getAllByRole('button').length).toBe(1);
});

test.each([
  ['can be dragged away when somebody hears of it', () => {}, 1],
  ['stays until it is answered when nobody would', undefined, 0],
])('a sheet %s', (_, onDismiss, handles) => {
  renderModal({ onDismiss, actionsConfig: { actions: [{ label: 'Sign in again' }] } });
  expect(screen.queryAllByLabelText('Drag the sheet down')).toHaveLength(handles);
});

test('a submit action sends the form in the body one time, as soon as it is valid and has changed', async () => {
  const submitFormAction = jest.fn(() => new Promise(() => {}));
  renderModal({
    children: <ZudFormTextInput name="code" label="Code" rules={{ required: true }} />,
    actionsConfig: { actions: [{ label: 'Apply', submitButtonConfig: { submitFormAction } }] },
  });
  await act(async () => {});
  expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();

  await act(async () => fireEvent.changeText(screen.getByLabelText('Code'), 'SPRING'));
  const press = () => act(async () => void fireEvent.press(screen.getByText('Apply')));
  await press();
  await press();
  expect(submitFormAction).toHaveBeenCalledTimes(1);
  expect(submitFormAction).toHaveBeenCalledWith(
    { code: 'SPRING' },
    expect.objectContaining({ setError: expect.any(Function) }),
  );
});

test('a field whose text the owner of the dialog holds keeps each letter: phones would take back what it lacks', () => {
  const onDraw = jest.fn();
  renderWithTheme(<Notes onDraw={onDraw} />);
  for (const text of ['a', 'ab']) fireEvent.changeText(screen.getByLabelText('Notes'), text);
  expect(onDraw.mock.calls).toEqual([['a'], ['ab']]);
});

test.each([
  ['below each other with the main one on top', PHONE, ['Save', 'Cancel']],
  ['side by side as they are given', TABLET, ['Cancel', 'Save']],
])('its buttons stand %s', (_, window, labels) => {
  const actions = [{ label: 'Cancel' }, { label: 'Save', mode: 'principal-action' }];
  renderModal({ actionsConfig: { actions } }, window);
  expect(screen.getAllByText(/Save|Cancel/).map(({ props }) => props.children)).toEqual(labels);
});

test.each([
  ['ios', 'fits above the keyboard, where its last field can be scrolled to', 400],
  ['android', 'keeps its height, since the window moves', PHONE.height],
] as const)('on %s a sheet %s', (os, _, room) => {
  jest.replaceProperty(Platform, 'OS', os);
  renderModal({ header: { titleText: 'Add Recipient' } });
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 400 } }));

  const sheet = screen.getByTestId(TEST_IDS.ZudModal_View_Children);
  const height = Number(StyleSheet.flatten(sheet.props.style).maxHeight);
  expect(height).toBeLessThan(room);
  expect(height).toBeGreaterThan(0.8 * room);
});

type ModalProps = Omit<ComponentProps<typeof ZudModal>, 'visible'>;

const renderModal = (props: ModalProps, window = PHONE) => renderWithTheme(<Owner {...props} />, { window });

function Owner({ onDismiss, children = <Text>Body</Text>, ...modal }: ModalProps) {
  const [visible, setVisible] = useState(true);
  const dismiss = () => {
    setVisible(false);
    onDismiss?.();
  };
  return (
    <ZudModal {...modal} visible={visible} onDismiss={onDismiss && dismiss}>
      {children}
    </ZudModal>
  );
}

function Notes({ onDraw }: { onDraw: (shown: string) => void }) {
  const [notes, setNotes] = useState('');
  useLayoutEffect(() => {
    if (notes) onDraw(screen.getByLabelText('Notes').props.value);
  }, [notes, onDraw]);
  return (
    <ZudModal visible>
      <ZudTextInput label="Notes" value={notes} onChangeText={setNotes} />
    </ZudModal>
  );
}

const wait = (milliseconds: number) => act(() => void jest.advanceTimersByTime(milliseconds));
