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

test('a tenant that has emptied them all leaves the heading, or the dialog would say nothing', () => {
  renderWithTheme(<EkGarageGrowingInfoModal visible onDismiss={() => {}} />, {
    texts: { GARAGE_GROWING_HEADER: '', GARAGE_GROWING_SUB_HEADER: '' },
  });
  expect(screen.getByText("You're garage is growing!")).toBeVisible();
});
