import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, type ReactElement, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { EMonetaryType } from '@/common';
import { TEST_IDS } from '@/core';
import { ZudText } from '@/ui/text/ZudText';
import { SummaryBalance } from './SummaryBalance';
import { ZudCard } from './ZudCard';
import { ZudCardWithHeaderAndFooter } from './ZudCardWithHeaderAndFooter';
import { ZudNoteCard } from './ZudNoteCard';
import { ZudPressableCard } from './ZudPressableCard';

test.each<[ComponentProps<typeof ZudCard>, object]>([
  [{}, { width: '100%', backgroundColor: '#FFF', borderRadius: 8 }],
  [
    { width: 'sm', padding: 4, flexDirection: 'row' },
    { width: 232, padding: 16, flexDirection: 'row' },
  ],
  [{ colorType: 'primary' }, { backgroundColor: '#e8edf6', borderColor: '#1c4da1' }],
  [{ colorType: 'info-blue' }, { backgroundColor: '#E3F2FD', borderColor: '#2196F3' }],
])('a card with %j', (props, style) => {
  renderWithTheme(<ZudCard {...props} />);
  expect(StyleSheet.flatten(screen.getByTestId(TEST_IDS.ZudCardBase_View_Children).props.style)).toMatchObject(style);
});

test('cards to choose from say which one is chosen', () => {
  renderWithTheme(<WashChoice />);
  fireEvent.press(screen.getByRole('button', { name: 'Premium' }));
  expect(screen.getByRole('button', { selected: true })).toHaveAccessibleName('Premium');

  fireEvent.press(screen.getByRole('button', { name: 'Sold out', disabled: true }));
  expect(screen.getByRole('button', { selected: true })).toHaveAccessibleName('Premium');
});

function WashChoice() {
  const [chosen, setChosen] = useState('Basic');
  return ['Basic', 'Premium', 'Sold out'].map(name => (
    <ZudPressableCard
      key={name}
      isSelected={name === chosen}
      onPress={() => setChosen(name)}
      disabled={name === 'Sold out'}
    >
      <ZudText.BodyMd>{name}</ZudText.BodyMd>
    </ZudPressableCard>
  ));
}

test('the link of a note acts once while it is busy', () => {
  const action = jest.fn(() => new Promise(() => {}));
  renderWithTheme(<ZudNoteCard body="Kiosk is Busy" callToAction={{ message: 'Retry', action }} />);
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(action).toHaveBeenCalledTimes(1);
});

test.each<[string, ReactElement | undefined, number]>([
  ['alone is one button', undefined, 1],
  ['leaves the button within it to screen readers', <Text key="1">Use</Text>, 0],
])('a card that can be pressed %s', (_, action, buttons) => {
  const clickAction = jest.fn();
  renderWithTheme(
    <ZudCardWithHeaderAndFooter
      mainText="Ceramic Shine"
      clickAction={clickAction}
      renderActionButton={action && (() => action)}
    />,
  );
  expect(screen.queryAllByRole('button')).toHaveLength(buttons);
  fireEvent.press(screen.getByText('Ceramic Shine'));
  expect(clickAction).toHaveBeenCalledTimes(1);
});

test.each([
  ['Credit', EMonetaryType.Cents, 500, ['$', '5', '.00']],
  ['Debit', EMonetaryType.Dollars, 12.34, ['-$', '12', '.34']],
  ['Credit', EMonetaryType.Dollars, 1234.5, ['$', '1234', '.50']],
] as const)('a %s of %s %d', (type, unit, value, texts) => {
  renderWithTheme(<SummaryBalance balance={{ type, value: { type: unit, value } }} />);
  expect(screen.getByLabelText(texts.join(''))).toHaveTextContent(texts.join(''));
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});
