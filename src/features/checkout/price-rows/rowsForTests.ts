import { screen, within } from '@testing-library/react-native';
import { TEST_IDS } from '@/core';

/** The rows on the screen: the name, and the amount in cents, below 0 for one in parentheses. */
export function readRows(): [string, number][] {
  return screen.getAllByTestId(TEST_IDS.PriceRow_View_Ancestor2).map(row => {
    const [name = '', amount = ''] = within(row)
      .getAllByTestId(TEST_IDS.PriceRow_EkText_Info)
      .map(({ props }) => String(props.children));
    const cents = Math.round(Number(amount.replace(/[^\d.]/g, '')) * 100);
    return [name, amount.startsWith('(') ? -cents : cents];
  });
}

/** Adds up the rows on the screen as a customer would, and checks each sum among them. */
export function expectRowsToAddUp() {
  const rows = readRows();
  let sum = 0;
  for (const [name, amount] of rows) {
    if (SUMS.includes(name)) expect([name, amount, rows]).toEqual([name, sum, rows]);
    else sum += amount;
  }
}

const SUMS = ['Pre-Tax Amount', 'Total', 'Amount Due'];
