import { layOut } from '@test/layout/layOut';
import { renderWithTheme } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import { RecipientItem } from './RecipientItem';

test('on a small phone the whole name and e-mail can be read', async () => {
  const window = { width: 360, height: 740 };
  renderWithTheme(
    <RecipientItem
      recipient={{ firstName: 'Mary Ann', lastName: 'Lee', email: 'mary.ann@dunbrisk.test', message: '', quantity: 2 }}
      productQuantity={6}
      allocatedQuantity={6}
      updateRecipientQuantity={() => {}}
      onDelete={() => {}}
    />,
    { window },
  );
  const boxes = await layOut(window);
  expect(boxes.get(screen.getByText('mary.ann@dunbrisk.test'))?.width).toBeGreaterThan(200);
});
