import { turnWheel } from '@test/turnWheel';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ListPicker } from './ListPicker';

test('a turn of the wheel changes no property of it, or the next touch could crash the app', () => {
  const onChange = jest.fn();
  const items = ['Ohio', 'Texas', 'Utah'].map(label => ({ label, value: label }));
  render(<ListPicker accessibilityLabel="State" items={items} value="Texas" onChange={onChange} />);
  fireEvent.press(screen.getByLabelText('State'));

  const describeWheel = () => JSON.stringify(screen.getAllByLabelText('State').at(-1)?.props);
  const before = describeWheel();
  expect(before).toContain('"selectedIndex":1');
  turnWheel(2);
  expect(describeWheel()).toBe(before);

  fireEvent.press(screen.getByText('Done'));
  expect(onChange.mock.calls).toEqual([['Utah']]);
});
