import { renderWithTheme, TABLET } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { ZudSearchFilterInput } from './ZudSearchFilterInput';

const OPTIONS = [{ name: 'Soap' }, { name: 'Wax' }, { name: 'Towels', isSelected: true }];

test('checked options apply once "Filter" is pressed, and can be taken back one by one', () => {
  const { onFilterChange, openFilter, pressOption } = renderFilter();
  expect(appliedOptions()).toEqual(['Towels']);

  openFilter();
  pressOption('Wax');
  fireEvent.press(screen.getByLabelText('Close'));
  expect(appliedOptions()).toEqual(['Towels']);
  expect(onFilterChange).not.toHaveBeenCalled();

  openFilter();
  fireEvent.press(screen.getByText('Filter', { exact: true }));
  expect(appliedOptions()).toEqual(['Towels', 'Wax']);

  fireEvent.press(screen.getByLabelText('Remove Towels'));
  expect(onFilterChange.mock.calls.map(([options]) => options.map((option: { name: string }) => option.name))).toEqual([
    ['Towels', 'Wax'],
    ['Wax'],
  ]);
});

test('"Select all" stays checked until the last option is unchecked', () => {
  const { openFilter, pressOption } = renderFilter();
  openFilter();
  pressOption('Select all');
  for (const name of ['Soap', 'Wax']) pressOption(name);
  expect(screen.getByRole('checkbox', { name: 'Select all' })).toBeChecked();
  pressOption('Towels');
  expect(screen.getByRole('checkbox', { name: 'Select all' })).not.toBeChecked();
});

const appliedOptions = () =>
  screen.queryAllByLabelText(/^Remove /).map(button => button.props.accessibilityLabel.replace('Remove ', ''));

function renderFilter() {
  const onFilterChange = jest.fn();
  renderWithTheme(
    <ZudSearchFilterInput
      modalHeader="Categories"
      filter={{
        filterOptions: OPTIONS,
        getOptionKey: option => option.name,
        getOptionLabel: option => option.name,
        onFilterChange,
      }}
    />,
    { window: TABLET },
  );
  return {
    onFilterChange,
    openFilter: () => fireEvent.press(screen.getByRole('button', { name: 'Categories' })),
    pressOption: (name: string) => fireEvent.press(screen.getByRole('checkbox', { name })),
  };
}
