import { isInView } from '@test/layout/findUnusableControls';
import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler, Platform, Text } from 'react-native';
import { EBrandingImage } from '@/common';
import { type ModalContextValue, useModal } from '@/core';
import { getImageSize } from '@/sdk/image-size';
import { DoubleTapShield } from './DoubleTapShield';
import { ModalProvider } from './ModalProvider';
import type { SupportEntryProps } from './SupportEntryContext';

// The tenant's animations are not what is tested here.
jest.mock('@/core/loading/EkLoadingScreen', () => ({ EkLoadingScreen: () => null }));
jest.useFakeTimers();

describe('one modal at a time', () => {
  test('a new one takes the place of the old, which is not answered by that', () => {
    const modal = renderModals();
    const onCancel = jest.fn();
    act(() => modal.confirm({ message: 'Sell the car?', onConfirm: () => {}, onCancel }));
    act(() => modal.inform({ titleText: 'Closed today' }));
    wait(500);

    expect(screen.getByText('Closed today')).toBeTruthy();
    expect(screen.queryByText('Sell the car?')).toBeNull();
    expect(onCancel).not.toHaveBeenCalled();
  });

  test('the action of a close button can show the next one', () => {
    const modal = renderModals();
    act(() => modal.showError('No network', undefined, () => modal.inform({ titleText: 'Try again later' })));
    fireEvent.press(screen.getByLabelText('Close'));
    expect(screen.getByText('Try again later')).toBeTruthy();
  });
});

test('an error without a text has a default one, and offers help', () => {
  const modal = renderModals();
  act(() => modal.showError());
  expect(screen.getByText('Oh, no! Something went wrong!')).toBeTruthy();
  expect(screen.getByText("On it! We're working hard to fix it.")).toBeTruthy();

  fireEvent.press(screen.getByText('Need Assistance?'));
  wait(500);
  expect(screen.queryByText('Oh, no! Something went wrong!')).toBeNull();
});

test.each<[string, (modal: ModalContextValue) => void]>([
  ['picture', modal => modal.actionComplete({ successTextTitle: 'Purchase complete!!', successTextButton: 'Close' })],
  ['animation', modal => modal.lottieAnimation({ headline: 'Purchase complete', message: 'Your plan begins now.' })],
])('a large %s leaves the button below it in view, also on a low tablet', async (_, show) => {
  jest.mocked(getImageSize).mockResolvedValue({ width: 400, height: 400 });
  const window = { width: 1024, height: 552 };
  const done = { uri: 'done.png', categories: [] };
  const modal = renderModals({ window, images: { [EBrandingImage.MembershipPurchaseComplete]: done } });
  await act(async () => show(modal));
  expect(await isInView(screen.getByRole('button', { name: 'Close' }), window)).toBe(true);
});

describe('a confirmation', () => {
  test('pressed twice acts once, and closes when the action has ended', async () => {
    const modal = renderModals();
    const payment = createAction();
    const onDeny = jest.fn();
    act(() => modal.confirm({ message: 'Pay?', onConfirm: payment.run, onDeny }));

    const [confirm, deny] = [screen.getByText('Confirm'), screen.getByText('Deny')];
    await act(async () => {
      fireEvent.press(confirm);
      fireEvent.press(confirm);
      fireEvent.press(deny);
    });
    expect(payment.run).toHaveBeenCalledTimes(1);
    expect(onDeny).not.toHaveBeenCalled();
    expect(screen.getByRole('button', { name: 'Cancel' })).toBeDisabled();

    await act(async () => payment.succeed());
    wait(500);
    expect(screen.queryByText('Pay?')).toBeNull();
  });

  test.each(['Deny', 'Cancel'])('acts once also where the second tap on "%s" comes before it is gone', async answer => {
    const modal = renderModals();
    const action = jest.fn();
    for (const times of [1, 2]) {
      act(() => modal.confirm({ message: 'Used?', onConfirm: () => {}, onDeny: action, onCancel: action }));
      await act(async () => {
        await press(answer);
        await jest.advanceTimersByTimeAsync(0);
        await press(answer);
      });
      expect(action).toHaveBeenCalledTimes(times);
    }
  });

  test("the device's back key cancels it, but not while its action runs", async () => {
    const pressBack = listenForBack();
    const modal = renderModals();
    const payment = createAction();
    const onCancel = jest.fn();
    act(() => modal.confirm({ message: 'Pay?', onConfirm: payment.run, onCancel }));
    await press('Confirm');
    act(pressBack);
    expect(onCancel).not.toHaveBeenCalled();

    await act(async () => payment.succeed());
    act(() => modal.confirm({ message: 'Pay?', onConfirm: payment.run, onCancel }));
    act(pressBack);
    expect(onCancel).toHaveBeenCalledTimes(1);
  });

  test('can be kept open', async () => {
    const modal = renderModals();
    act(() => modal.confirm({ message: 'Pay?', onConfirm: () => {}, autoCloseOnConfirm: false }));
    await press('Confirm');
    wait(500);
    expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled();
  });

  test('takes away what the action has shown, but not that it has failed', async () => {
    const modal = renderModals();
    act(() => modal.confirm({ message: 'Pay?', onConfirm: () => modal.showLoadingWithText('Paying') }));
    await press('Confirm');
    wait(500);
    expect(screen.queryByText('Paying')).toBeNull();

    act(() => modal.confirm({ message: 'Pay?', onConfirm: () => modal.showError('Card declined') }));
    await press('Confirm');
    wait(500);
    expect(screen.getByText('Card declined')).toBeTruthy();
  });
});

describe('a question that follows on an answer', () => {
  const question = { message: 'Unpause plan?', onConfirm: () => {} };

  test.each<[string, string, (modal: ModalContextValue) => void]>([
    ['a confirmation', 'Confirm', modal => modal.confirm(question)],
    ['a confirmation', 'Deny', modal => modal.confirm(question)],
    ['a confirmation', 'Cancel', modal => modal.confirm(question)],
    [
      'one with several answers',
      'Confirm',
      modal => modal.confirmWithButtons({ titleText: 'Unpause plan?', buttons: [] }),
    ],
  ])('stays, be it %s after "%s"', async (_, answer, ask) => {
    const modal = renderModals();
    const next = () => ask(modal);
    act(() => modal.confirm({ message: 'Your own?', onConfirm: next, onDeny: next, onCancel: next }));
    await press(answer);
    wait(500);
    expect(screen.getByText('Unpause plan?')).toBeTruthy();
    expect(screen.queryByText('Your own?')).toBeNull();
  });

  test("isn't answered by the second tap on the one before", async () => {
    const modal = renderModals();
    act(() => modal.confirm({ message: 'Your own?', onConfirm: () => modal.confirm(question) }));
    wait(500);
    expect(isShielded()).toBe(false);
    await press('Confirm');
    expect(isShielded()).toBe(true);
  });

  test('can be answered while the one before waits for that', async () => {
    const modal = renderModals();
    const onAnswered = jest.fn();
    const ask = () => new Promise(resolve => modal.confirm({ ...question, onConfirm: () => resolve('yes') }));
    act(() => modal.confirm({ message: 'Your own?', onConfirm: () => ask().then(onAnswered) }));
    await press('Confirm');
    await press('Confirm');
    expect(onAnswered).toHaveBeenCalledWith('yes');
  });
});

describe('a modal that ends by itself', () => {
  test('a success goes on once, after its time', () => {
    const modal = renderModals();
    const successAction = jest.fn();
    act(() => modal.actionComplete({ submitting: true, successAction, successActionTimeout: 1500 }));
    wait(5000);
    expect(successAction).not.toHaveBeenCalled();

    act(() => modal.updateActionComplete({ submitting: false, successTextTitle: 'Sign Up Complete!' }));
    wait(1499);
    expect(successAction).not.toHaveBeenCalled();
    wait(5000);
    expect(successAction).toHaveBeenCalledTimes(1);
  });

  test('a failure never goes on as a success', () => {
    const modal = renderModals();
    const successAction = jest.fn();
    act(() => modal.actionComplete({ error: { message: 'Declined' }, successAction, successActionTimeout: 1500 }));
    wait(5000);
    expect(screen.getByText('Declined')).toBeTruthy();
    expect(successAction).not.toHaveBeenCalled();
  });

  test('an animation closes after its time, counted anew for each', () => {
    const modal = renderModals();
    const onClose = jest.fn();
    act(() => modal.lottieAnimation({ headline: 'Thank you', timeout: 6000, showClose: false, onClose }));
    wait(5000);
    act(() => modal.lottieAnimation({ headline: 'Drive in', timeout: 6000, showClose: false, onClose }));
    wait(5000);
    expect(screen.getByText('Drive in')).toBeTruthy();

    wait(1000);
    wait(500);
    expect(screen.queryByText('Drive in')).toBeNull();
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  test('one that was closed before does nothing more', () => {
    const modal = renderModals();
    const successAction = jest.fn();
    act(() => modal.actionComplete({ successAction, successActionTimeout: 1500 }));
    act(() => modal.close());
    act(() => modal.updateActionComplete({ successTextTitle: 'Too late' }));
    wait(5000);
    expect(successAction).not.toHaveBeenCalled();
    expect(screen.queryByText('Too late')).toBeNull();
  });
});

function renderModals(surroundings?: Parameters<typeof renderWithTheme>[1]) {
  const values: ModalContextValue[] = [];
  renderWithTheme(
    <ModalProvider supportEntry={SupportEntry}>
      <Screen onRender={value => values.push(value)} />
    </ModalProvider>,
    surroundings,
  );
  const [modal] = values;
  if (!modal) throw new Error('The screen was not rendered');
  return modal;
}

function Screen({ onRender }: { onRender: (value: ModalContextValue) => void }) {
  onRender(useModal());
  return null;
}

const SupportEntry = ({ closeOpenModal }: SupportEntryProps) => <Text onPress={closeOpenModal}>Need Assistance?</Text>;

const press = (label: string) => act(async () => void fireEvent.press(screen.getByText(label)));

const isShielded = () => screen.UNSAFE_queryAllByType(DoubleTapShield).some(({ children }) => children.length > 0);

const wait = (milliseconds: number) => act(() => void jest.advanceTimersByTime(milliseconds));

/** Gives the press of Android's back key, which the listener that came last handles. */
function listenForBack() {
  jest.replaceProperty(Platform, 'OS', 'android');
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  });
  return () => void listeners.at(-1)?.({ type: 'hardwareBackPress', timeStamp: 0 });
}

function createAction() {
  let succeed = () => {};
  const run = jest.fn(() => new Promise<void>(resolve => (succeed = resolve)));
  return { run, succeed: () => succeed() };
}
