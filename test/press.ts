import { fireEvent, screen, userEvent } from '@testing-library/react-native';

/** Waits for what is to be pressed, and takes it as it stands at the press: it may have been drawn anew since. */
async function pressFound(find: () => Promise<unknown>, get: () => Parameters<typeof userEvent.press>[0] | null) {
  await find();
  const found = get();
  await (found ? userEvent.press(found) : pressFound(find, get));
}

/** Presses the button of this name, once there is one. */
export const press = (name: string | RegExp) =>
  pressFound(
    () => screen.findByRole('button', { name }),
    () => screen.queryByRole('button', { name }),
  );

/** Presses what reads like this, once there is one. */
export const pressText = (text: string | RegExp) =>
  pressFound(
    () => screen.findByText(text),
    () => screen.queryByText(text),
  );

/** Touches the screen beside the dialog that is open. Some have nothing there that could be pressed. */
export function pressBeside() {
  const outside =
    screen.queryByLabelText('Dismiss') ?? screen.queryByTestId('modal-backdrop', { includeHiddenElements: true });
  if (outside) fireEvent.press(outside);
}
