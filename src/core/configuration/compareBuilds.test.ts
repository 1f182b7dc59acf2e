import { compareBuilds } from './compareBuilds';

test.each([
  ['1.2.10', '1.2.9', 'current'],
  ['2.0.0', '1.9.9', 'current'],
  ['1.2.3', '1.2.3', 'current'],
  ['1.2.3.1', '1.2.3.9', 'current'],
  ['1.2.2', '1.2.3', 'outdated'],
  ['1.9.9', '2.0.0', 'outdated'],
  ['1.2', '1.0.0', 'unreadable'],
  ['1.2.x', '1.0.0', 'unreadable'],
  ['1.2.3', '', 'unreadable'],
])('build %s against a minimum of "%s" is %s', (build, minimum, result) =>
  expect(compareBuilds(build, minimum)).toBe(result),
);
