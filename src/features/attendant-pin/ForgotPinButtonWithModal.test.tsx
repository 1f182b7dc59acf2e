import { renderWithTheme, TABLET } from '@test/renderWithTheme';
import { SessionForTests } from '@test/SessionForTests';
import { sandbox } from '@test/sandbox';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { ModalContext } from '@/core';
import { ForgotPinButtonWithModal } from './ForgotPinButtonWithModal';

const showError = jest.fn();
const user = userEvent.setup();

test('an attendant who has a PIN gets it by e-mail', async () => {
  renderWithTheme(
    <SessionForTests>
      <Modals>
        <ForgotPinButtonWithModal />
      </Modals>
    </SessionForTests>,
    { window: TABLET },
  );
  const send = async (email: string) => {
    await user.clear(screen.getByLabelText('Email Address'));
    await user.type(screen.getByLabelText('Email Address'), email);
    await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).toBeEnabled());
    await user.press(screen.getByRole('button', { name: 'Send' }));
  };

  await user.press(screen.getByRole('button', { name: 'Forgot PIN?' }));
  await send('member@dunbrisk.test');
  expect(showError).toHaveBeenCalledWith(expect.stringMatching(/^No PIN has been set/));

  await user.press(screen.getByText('Send Current PIN'));
  await send(' Attendant@dunbrisk.test ');
  expect(await screen.findByText('attendant@dunbrisk.test')).toBeTruthy();
  expect(sandbox.requests.at(-1)?.body).toEqual({ email: 'attendant@dunbrisk.test', resetPin: false });

  await user.press(screen.getByRole('button', { name: 'OK' }));
  await user.press(screen.getByRole('button', { name: 'Forgot PIN?' }));
  expect(screen.getByLabelText('Email Address')).toHaveProp('value', '');

  const arrive = sandbox.holdNext('pin-login/forgot-pin');
  await send('attendant@dunbrisk.test');
  await user.press(screen.getByRole('button', { name: 'Close' }));
  await user.press(screen.getByRole('button', { name: 'Forgot PIN?' }));
  await act(async () => arrive());
  expect(screen.getByLabelText('Email Address')).toBeTruthy();
});

function Modals({ children }: PropsWithChildren) {
  return <ModalContext value={{ ...use(ModalContext), showError }}>{children}</ModalContext>;
}
