import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkCard } from './EkCard';
import { EkCardButton } from './EkCardButton';
import { EkCheckbox } from './EkCheckbox';
import { EkChip } from './EkChip';
import { EkHeader } from './EkHeader';

const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

test.each([
  [{ subText: 'Sub' }, 20, '#0e2751'],
  [{ mainText: 'Main', subText: 'Sub' }, 10, '#0e2751'],
  [{ subText: 'Sub', mode: 'light' as const }, 20, '#f4f6fa'],
])('a header of %j', (props, marginTop, backgroundColor) => {
  renderWithTheme(<EkHeader {...props} />);
  expect(styleOf(TEST_IDS.EkDarkenedHeader_EkText_SubText).marginTop).toBe(marginTop);
  expect(styleOf(TEST_IDS.EkDarkenedHeader_View_Ancestor).backgroundColor).toBe(backgroundColor);
});

test.each([
  [{ borderRadius: 16 }, 16, 16],
  [undefined, undefined, 8],
])('the parts of a card of style %j follow its corners', (style, top, bottom) => {
  renderWithTheme(
    <EkCard style={style}>
      <EkCard.Header testID="header" />
      <EkCard.Content testID="content" />
    </EkCard>,
  );
  expect(styleOf('header').borderTopLeftRadius).toBe(top);
  expect(styleOf('content').borderBottomRightRadius).toBe(bottom);
});

test.each([
  [{}, '#557ab9'],
  [{ disabled: true }, '#d3d3d3'],
  [{ disabled: true, colorOverride: 'red' }, 'red'],
])('the text of a card button with %j is %s', (props, color) => {
  renderWithTheme(<EkCardButton {...props}>Wash</EkCardButton>);
  expect(styleOf(TEST_IDS.CardButton_EkCardButtonText).color).toBe(color);
});

test('a checkbox gives the opposite of its value, unless it is disabled', () => {
  const onChange = jest.fn();
  const { rerender } = renderWithTheme(<EkCheckbox value label="I agree" onChange={onChange} />);
  fireEvent.press(screen.getByRole('checkbox', { name: 'I agree', checked: true }));
  expect(onChange).toHaveBeenCalledWith(false);

  rerender(<EkCheckbox value label="I agree" onChange={onChange} disabled />);
  fireEvent.press(screen.getByText('I agree'));
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('a selected chip is filled', () => {
  renderWithTheme(
    <EkChip type="accent" selected onPress={() => {}}>
      SUV
    </EkChip>,
  );
  expect(styleOf(TEST_IDS.Chip).backgroundColor).toBe('#c14445');
  expect(StyleSheet.flatten(screen.getByText('SUV').props.style).color).toBe('#FFF');
});
