import { ThemeForTests } from '@test/renderWithTheme';
import { sandbox } from '@test/sandbox';
import { UserSessionForTests } from '@test/UserSessionForTests';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { Text } from 'react-native';
import { ModalContext } from '@/core';
import { UserContextProvider, useUserContext } from '@/customer/user/UserContext';
import { AcknowledgementAcceptanceGuard } from './AcknowledgementAcceptanceGuard';

const user = userEvent.setup();
const showError = jest.fn();

function signIn({ as = 'new', firstLogin = true, impersonatingUserId }: Session = {}) {
  render(
    <ThemeForTests>
      <Modals>
        <UserSessionForTests as={as} impersonatingUserId={impersonatingUserId}>
          <Login firstLogin={firstLogin}>
            <AcknowledgementAcceptanceGuard>
              <Text>Inside</Text>
            </AcknowledgementAcceptanceGuard>
          </Login>
        </UserSessionForTests>
      </Modals>
    </ThemeForTests>,
  );
}

type Session = { as?: string; firstLogin?: boolean; impersonatingUserId?: string };

function Modals({ children }: PropsWithChildren) {
  return <ModalContext value={{ ...use(ModalContext), showError }}>{children}</ModalContext>;
}

function Login({ firstLogin, children }: PropsWithChildren<{ firstLogin: boolean }>) {
  return <UserContextProvider value={{ ...useUserContext(), firstLogin }}>{children}</UserContextProvider>;
}

const terms = () => {
  const [found] = sandbox.data.acknowledgments;
  if (!found) throw new Error('The sandbox has no terms.');
  return found;
};

async function agree() {
  await user.press(await screen.findByRole('checkbox', { name: /^I accept the Terms of Service and have read the / }));
  await user.press(screen.getByRole('button', { name: 'Agree' }));
}

test('someone new is let in once they have agreed to the terms', async () => {
  terms().acceptances = [];
  const release = sandbox.holdNext('acknowledgments/get-acknowledgment-acceptance');
  signIn();
  await waitFor(() => expect(sandbox.requests.map(({ path }) => path).join()).toContain('acknowledgments/'));
  expect(screen.queryByText('Inside')).toBeNull();
  release();
  expect(await screen.findByRole('header', { name: 'Terms of Service' })).toBeVisible();
  expect(screen.getByRole('link', { name: 'Privacy Statement' })).toBeVisible();
  expect(screen.getByRole('button', { name: 'Agree' })).toBeDisabled();
  expect(screen.queryByText('Inside')).toBeNull();

  await agree();
  expect(await screen.findByText('Inside')).toBeVisible();
});

test('terms that are asked for each time are accepted by agreeing, however wrong the clock is', async () => {
  terms().always_require_acceptance = true;
  signIn();
  await screen.findByRole('checkbox');
  // To the phone, the server lives in the past.
  jest.spyOn(Date.prototype, 'toISOString').mockReturnValueOnce('2020-01-01T00:00:00.000Z');
  await agree();
  expect(await screen.findByText('Inside')).toBeVisible();
});

test('an agreement that was not saved can be given again', async () => {
  terms().acceptances = [];
  sandbox.failNext('acknowledgments/create-acknowledgment-acceptance', 500);
  signIn();
  await agree();
  expect(showError).toHaveBeenCalledWith(expect.stringMatching(/try again/));

  await user.press(screen.getByRole('button', { name: 'Agree' }));
  expect(await screen.findByText('Inside')).toBeVisible();
});

test('those who come back are in the app while the terms load, and are then asked for changed ones', async () => {
  terms().lastmodifieddate = '2999-01-01T00:00:00.000Z';
  const release = sandbox.holdNext('acknowledgments/get-acknowledgment-acceptance');
  signIn({ firstLogin: false });
  expect(await screen.findByText('Inside')).toBeVisible();

  release();
  expect(await screen.findByRole('header', { name: 'Terms of Service' })).toBeVisible();
  expect(screen.queryByText('Inside')).toBeNull();
});

test('terms that cannot be loaded keep nobody out', async () => {
  terms().acceptances = [];
  sandbox.failNext('acknowledgments/get-acknowledgment-acceptance', 500);
  signIn();
  expect(await screen.findByText('Inside')).toBeVisible();
});

test('staff who act for a customer accept nothing in their name', async () => {
  terms().acceptances = [];
  signIn({ as: 'attendant', impersonatingUserId: 'user-member' });
  expect(await screen.findByText('Inside')).toBeVisible();
  await waitFor(() => expect(sandbox.requests.map(({ path }) => path).join()).toContain('termsAndHelpLink'));
  expect(sandbox.requests.map(({ path }) => path).join()).not.toContain('acknowledgments/');
});
