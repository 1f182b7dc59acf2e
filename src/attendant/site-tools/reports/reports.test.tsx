import { inAttendantApp } from '@test/inAttendantApp';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AttendantReportsNavigator } from './AttendantReportsNavigator';
import type { Report } from './Report';
import { selectReports } from './useFetchReports';

jest.mock('@/sdk/web-view', () => ({ WebView: 'WebView' }));

const openReports = (as?: string) => render(<AttendantReportsNavigator />, { wrapper: inAttendantApp(as) });

test("staff find the reports for their role that are in use, and nobody else's", async () => {
  openReports('attendant');
  await screen.findByText('Washes by Hour');
  expect(screen.queryAllByText(/^Owner/).length).toBe(2);
  expect(screen.getByText('Lost and Found')).toBeVisible();

  fireEvent.changeText(screen.getByLabelText('Search reports'), 'revenue');
  expect(screen.getByText('No reports found matching your criteria')).toBeVisible();
});

test('a report opens, unless the server keeps it from them', async () => {
  openReports('attendant');
  await pressText('Washes by Hour');
  await waitFor(() => expect(screen.UNSAFE_getByType('WebView' as never).props.url).toMatch(/report/));

  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  for (const { reportPermissions } of sandbox.data.staffReports) reportPermissions.length = 0;
  await pressText('Lost and Found');
  await screen.findByText('Unauthorized Access');
});

const report = (name: string, report_category_id?: number): Report => ({
  id: 1,
  name,
  platformReport: report_category_id ? { report_category_id } : null,
});
const REPORTS = [report('Cash Drawers', 1), report('Cash', 2), report('Lost Things')];

test.each([
  ['blanks alone', '  ', [], ['Cash Drawers', 'Cash', 'Lost Things']],
  ['a blank behind a word', 'cash ', [], ['Cash Drawers']],
  ['a category', '', [2], ['Cash']],
])('looking for %s', (_, text, categories, names) =>
  expect(selectReports(REPORTS, text, categories).map(({ name }) => name)).toEqual(names),
);
