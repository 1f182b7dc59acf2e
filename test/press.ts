import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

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

/** The same where a screen below has a button of this name, too. */
export const pressTopmost = (name: string | RegExp) =>
  pressFound(
    () => screen.findAllByRole('button', { name }),
    () => screen.queryAllByRole('button', { name }).at(-1) ?? null,
  );

/** The same for a button that can't be pressed at first. */
export async function pressOnceEnabled(name: string | RegExp) {
  await waitFor(() => expect(screen.getByRole('button', { name })).toBeEnabled());
  await press(name);
}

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
