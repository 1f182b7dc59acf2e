import { renderWithTheme } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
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
