import * as library from '@gorhom/bottom-sheet';
import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ReactNode, use, useEffect } from 'react';
import { Text } from 'react-native';
import { BottomSheetContext, type BottomSheetContextValue } from './BottomSheetContext';
import { BottomSheetProvider } from './BottomSheetProvider';

jest.useFakeTimers();

const payment = <Text>Payment</Text>;
const card = <Text>Card</Text>;

test('the content goes when the sheet has gone down, and can be shown again', async () => {
  const sheet = await renderSheet();
  const [readerStops, dismissed] = [jest.fn(), jest.fn()];
  act(() => sheet.replaceModalContentIfOpen(<CardReader onStop={readerStops} />, dismissed));

  act(() => sheet.closeBottomSheetModal());
  wait(500);
  expect(readerStops).toHaveBeenCalledTimes(1);
  expect(dismissed).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Insert card')).toBeNull();

  act(() => sheet.showBottomSheetModal());
  expect(screen.getByText('Insert card')).toBeTruthy();

  fireEvent.press(screen.getByLabelText('Dismiss'));
  wait(2000);
  expect(readerStops).toHaveBeenCalledTimes(2);
});

test.each([
  ['a tap of VoiceOver beside it', () => fireEvent(screen.getByLabelText('Dismiss'), 'accessibilityTap')],
  ["VoiceOver's gesture for leaving", () => fireEvent(screen.getByText('Payment'), 'accessibilityEscape')],
])('%s closes the sheet', async (_, leave) => {
  const sheet = await renderSheet();
  act(() => sheet.replaceModalContentIfOpen(payment));
  leave();
  wait(2000);
  expect(screen.queryByText('Payment')).toBeNull();
});

test('a card reader stops also when the sheet does not answer that it has gone down', async () => {
  const silent = jest.spyOn(library, 'default').mockImplementation(({ children }) => children as ReactNode);
  const sheet = await renderSheet();
  const readerStops = jest.fn();
  act(() => sheet.replaceModalContentIfOpen(<CardReader onStop={readerStops} />));
  act(() => sheet.closeBottomSheetModal());
  wait(1000);
  expect(readerStops).toHaveBeenCalledTimes(1);
  silent.mockRestore();
});

test('there is one sheet: new content takes the place of the old', async () => {
  const sheet = await renderSheet();
  const dismissed = jest.fn();
  act(() => sheet.replaceModalContentIfOpen(payment, dismissed));
  act(() => sheet.replaceModalContentIfOpen(card));

  expect(screen.queryByText('Payment')).toBeNull();
  expect(screen.getByText('Card')).toBeTruthy();
  expect(dismissed).toHaveBeenCalledTimes(1);
});

test('a sheet that is opened while another one goes down stays', async () => {
  const sheet = await renderSheet();
  const dismissed = jest.fn();
  act(() => sheet.replaceModalContentIfOpen(payment));
  act(() => sheet.setContentAndOpenModal(card, 0, dismissed));
  wait(0);
  expect(screen.getByText('Card')).toBeTruthy();

  wait(2000);
  expect(screen.getByText('Card')).toBeTruthy();
  expect(dismissed).not.toHaveBeenCalled();
});

test('a sheet can wait until the one before it has gone down', async () => {
  const sheet = await renderSheet();
  const cardDismissed = jest.fn();
  act(() => sheet.replaceModalContentIfOpen(payment));
  act(() => {
    sheet.closeBottomSheetModal();
    sheet.setContentAndOpenModal(card, 500, cardDismissed);
  });
  wait(499);
  expect(screen.queryByText(/./)).toBeNull();
  wait(1);
  expect(screen.getByText('Card')).toBeTruthy();
  expect(cardDismissed).not.toHaveBeenCalled();
});

test('outside the provider an operation says what is missing', () => {
  let sheet: BottomSheetContextValue | undefined;
  renderWithTheme(<Screen onRender={value => (sheet = value)} />);
  expect(() => sheet?.closeBottomSheetModal()).toThrow('Context provider (BottomSheet) could not be found.');
});

async function renderSheet() {
  const values: BottomSheetContextValue[] = [];
  renderWithTheme(
    <BottomSheetProvider>
      <Screen onRender={value => values.push(value)} />
    </BottomSheetProvider>,
  );
  await act(async () => {});
  const [sheet] = values;
  if (!sheet) throw new Error('The screen was not rendered');
  return sheet;
}

function Screen({ onRender }: { onRender: (value: BottomSheetContextValue) => void }) {
  onRender(use(BottomSheetContext));
  return null;
}

function CardReader({ onStop }: { onStop: () => void }) {
  useEffect(() => onStop, [onStop]);
  return <Text>Insert card</Text>;
}

const wait = (milliseconds: number) => act(() => void jest.advanceTimersByTime(milliseconds));
