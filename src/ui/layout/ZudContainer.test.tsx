import { renderWithTheme } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { TEST_IDS } from '@/core';
import { ZudContainer, type ZudContainerProps } from './ZudContainer';

test.each<[string, ZudContainerProps, object]>([
  ['units of spacing', { padding: 4, paddingTop: 0, gap: 2 }, { padding: 16, paddingTop: 0, gap: 8 }],
  ['named corners', { borderRadius: 'lg' }, { borderRadius: 16 }],
  ['a background', { backgroundColor: 'primary' }, { backgroundColor: '#1c4da1ff' }],
  [
    'a background that shines through',
    { backgroundColor: 'primary', backgroundTransparency: 'medium' },
    { backgroundColor: '#1c4da19e' },
  ],
  ['the full width before any other', { fullWidth: true, width: 200 }, { width: '100%' }],
  ['two sides', { positionLocation: { location: 'top-left', spacing: 2 } }, { top: 8, left: 8 }],
  ["a side's own offset", { positionLocation: { location: 'bottom', spacing: 1, bottomSpacing: 3 } }, { bottom: 12 }],
  ['all sides', { positionLocation: { spacing: 0 } }, { top: 0, left: 0, right: 0, bottom: 0 }],
  ['nothing', {}, {}],
])('a container is laid out with %s', (_, props, style) => {
  renderWithTheme(<ZudContainer testID="box" {...props} />);
  expect(screen.getByTestId('box').props.style).toStrictEqual(style);
});

test.each([
  [undefined, ['ab', 'cd', 'e']],
  [true, ['ab', 'cd', 'e-']],
])('five children stand in two columns; short last row kept narrow: %s', (forceRespectColumns, rows) => {
  renderWithTheme(
    <ZudContainer columnsConfig={{ numColumns: 2, forceRespectColumns }}>
      {['a', 'b', 'c', 'd', 'e'].map(letter => (
        <Text key={letter}>{letter}</Text>
      ))}
      {false}
    </ZudContainer>,
  );

  const shown = screen
    .getAllByTestId(TEST_IDS.ZudContainer_Outer)
    .map(row => row.children.map(cell => (typeof cell !== 'string' && letterIn(cell)) || '-').join(''));
  expect(shown).toEqual(rows);
});

type Instance = ReturnType<typeof screen.getByTestId>;

function letterIn(instance: Instance): string {
  return instance.children.map(child => (typeof child === 'string' ? child : letterIn(child))).join('');
}
