import { renderWithTheme } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import { EkGarageGrowingInfoModal } from './EkGarageGrowingInfoModal';

test("a tenant's text takes the place of the built-in one, also when it is empty", () => {
  renderWithTheme(<EkGarageGrowingInfoModal visible onDismiss={() => {}} />, {
    texts: { GARAGE_GROWING_SUB_HEADER: '' },
  });
  expect(screen.getByText("You're garage is growing!")).toBeVisible();
  expect(screen.queryByText(/existing garge/)).toBeNull();
});
