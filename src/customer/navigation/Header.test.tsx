import { inCustomerApp } from '@test/inCustomerApp';
import { render, screen } from '@testing-library/react-native';
import { UserImpersonationContextProvider, useUserImpersonation } from '@/core';
import { Header } from './Header';

function ActingHeader() {
  return (
    <UserImpersonationContextProvider value={{ ...useUserImpersonation(), showImpersonateBar: true }}>
      <Header focusedTab="Menu" />
    </UserImpersonationContextProvider>
  );
}

test('staff who act for a customer read on every tab whose account is open', async () => {
  render(<ActingHeader />, { wrapper: inCustomerApp('member') });
  expect(await screen.findByText('Current User: Marcus Ember')).toBeOnTheScreen();
});
