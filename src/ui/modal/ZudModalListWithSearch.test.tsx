import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { ZudModalListWithSearch } from './ZudModalListWithSearch';

const items = ['North Ave', 'Northgate', 'South St'].map(label => ({ id: label, label }));

test.each([
  ['', ['North Ave', 'Northgate', 'South St']],
  ['NORTH', ['North Ave', 'Northgate']],
  ['th s', ['South St']],
  ['west', ['No items found']],
])('the search for "%s" finds %j', (text, found) => {
  renderWithTheme(<ZudModalListWithSearch visible items={items} onClick={() => {}} onClose={() => {}} />);
  fireEvent.changeText(screen.getByLabelText('Search input'), text);
  expect(screen.getAllByText(/North|South|No items/).map(row => row.props.children)).toEqual(found);
});
