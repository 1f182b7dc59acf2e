import { renderWithTheme } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import { InactiveEmployeeScreenContent } from './InactiveEmployeeScreen';

const HEADING = 'Your employee account is deactivated.';

test('a heading that the tenant has saved empty stays away, unless the page would say nothing', () => {
  const texts = { INACTIVE_EMPLOYEE_ACCOUNT_HEADER: '' };
  renderWithTheme(<InactiveEmployeeScreenContent />, { texts });
  expect(screen.queryByText(HEADING)).toBeNull();
  expect(screen.getByText(/Please create a new account/)).toBeVisible();

  renderWithTheme(<InactiveEmployeeScreenContent />, { texts: { ...texts, INACTIVE_EMPLOYEE_ACCOUNT_TEXT: '' } });
  expect(screen.getByText(HEADING)).toBeVisible();
});
