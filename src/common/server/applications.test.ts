import {
  getAppIdFromRequestSourceId,
  getRequestSourceIdFromAppId,
  mapAppIdIdToAppIdLabel,
  mapAppIdLabelToAppId,
} from './applications';

test.each([
  ['APP', 3],
  ['WEB_APP', 5],
  ['ATTENDANT_MODE', 3],
  ['JOB_SERVER', 8],
  ['SOMETHING_NEW', 8],
])('requests of %s come from source %d', (appId, source) => expect(getRequestSourceIdFromAppId(appId)).toBe(source));

test.each([
  [1, 'KIOSK'],
  [2, 'EXTERNAL_API'],
  [4, 'PORTAL'],
  [5, 'WEB_APP'],
  [6, 'APP'],
  [99, 'APP'],
])('source %d stands for %s', (source, appId) => expect(getAppIdFromRequestSourceId(source)).toBe(appId));

test('only ids and labels of the table are known', () => {
  expect(mapAppIdLabelToAppId('ATTENDANT_MODE')).toBe(7);
  expect(mapAppIdLabelToAppId('Mobile App')).toBeUndefined();
  expect(mapAppIdIdToAppIdLabel(7)).toBe('ATTENDANT_MODE');
  expect(mapAppIdIdToAppIdLabel(8)).toBeUndefined();
});
