import { errorReports } from '@/sdk/error-reports';
import { generateTestIds } from './generateTestIds';
import { TEST_IDS } from './TEST_IDS';

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));

test('every element has an id of its own under the id of the app', () => {
  expect(TEST_IDS.NeedAssistance_EkButton).toBe('test.dunbrisk:id/NeedAssistance_EkButton');
  expect(errorReports.capture).not.toHaveBeenCalled();
});

test('ids that differ only in letter case are reported', () => {
  expect(generateTestIds(() => ({ Card_View: '', card_view: '' }))).toEqual({
    Card_View: 'test.dunbrisk:id/Card_View',
    card_view: 'test.dunbrisk:id/card_view',
  });
  expect(errorReports.capture).toHaveBeenCalledTimes(1);
  expect(errorReports.capture).toHaveBeenCalledWith(
    expect.objectContaining({ error: new Error('Duplicate test ID (test.dunbrisk:id/card_view) found.') }),
  );
});
