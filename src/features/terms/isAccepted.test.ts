import { isAccepted } from './isAccepted';

const CHANGED = '2026-03-01T12:00:00.000Z';

test.each([
  ['never', undefined, false, false],
  ['before the last change', '2026-03-01T11:59:59.000Z', false, false],
  ['at the very moment of the change', CHANGED, false, false],
  ['after the last change', '2026-03-01T12:00:00.001Z', false, true],
  ['after it, where each use asks anew', '2026-03-02T12:00:00.000Z', true, false],
])('accepted %s', (_, createddate, always_require_acceptance, expected) => {
  const acknowledgmentAcceptances = createddate ? [{ createddate }] : [];
  const terms = { english__c: '', lastmodifieddate: CHANGED, always_require_acceptance, acknowledgmentAcceptances };
  expect(isAccepted(terms, false)).toBe(expected);
});
