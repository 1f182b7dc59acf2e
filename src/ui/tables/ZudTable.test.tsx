import { renderWithTheme } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Dimensions, Text } from 'react-native';
import { ZudTable } from './ZudTable';

type Row = { wash: string; count: number };

const ROWS: Row[] = [
  { wash: 'Basic', count: 2 },
  { wash: 'Premium', count: 5 },
];

test.each<[string, Partial<ComponentProps<typeof ZudTable<Row>>>, string[]]>([
  ['its rows and their totals', {}, ['Basic', '2', 'Premium', '5', 'TOTAL', '7']],
  ['no totals when they are hidden', { hideTotals: true }, ['Basic', '2', 'Premium', '5']],
  ['that there is nothing', { data: [] }, ['No data']],
  ['only that it loads', { loading: true }, []],
])('a table shows %s', (_, props, texts) => {
  renderWithTheme(
    <ZudTable<Row>
      data={ROWS}
      keyExtractor={row => row.wash}
      columns={[
        {
          header: 'Wash',
          renderData: row => <Text>{row.wash}</Text>,
          totalConfig: { totalMethod: rows => rows.length },
        },
        {
          header: 'Count',
          renderData: row => <Text>{row.count}</Text>,
          totalConfig: { totalMethod: 'sum', getData: row => row.count },
        },
      ]}
      {...props}
    />,
  );
  const shown = screen.getAllByText(/./).map(text => text.props.children);
  expect(shown.map(String)).toEqual(['Wash', 'Count', ...texts]);
});

test.each([
  ['names its columns once', 1, ['A', 'B', 'C', 'D', 'Basic', 'Basic', 'Basic', 'Basic']],
  [
    'names them at each value where enlarged texts have no room side by side',
    1.6,
    'ABCD'.split('').flatMap(header => [header, 'Basic']),
  ],
])('a table of many columns on a phone %s', (_, fontScale, texts) => {
  const window = Dimensions.get('window');
  Dimensions.set({ window: { ...window, fontScale } });
  renderWithTheme(
    <ZudTable<Row>
      hideTotals
      data={ROWS.slice(0, 1)}
      keyExtractor={row => row.wash}
      columns={'ABCD'.split('').map(header => ({ header, renderData: ({ wash }) => <Text>{wash}</Text> }))}
    />,
  );
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual(texts);
  Dimensions.set({ window });
});
