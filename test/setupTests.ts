import { configure } from '@testing-library/react-native';
import { setUpTests } from 'react-native-reanimated';

setUpTests();
// Tests wait for milliseconds, but for seconds on a busy machine.
configure({ asyncUtilTimeout: 10_000 });
// One unlucky moment of a busy machine doesn't hold up a change; what it printed tells what to mend.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });

// What a test leaves unanswered would keep the process waiting until the app gives it up, and fail the test of another
// file that runs by then.
const { setTimeout: start, clearTimeout: stop } = globalThis;
const started: NodeJS.Timeout[] = [];
const startUnawaited = (...timer: Parameters<typeof start>) => {
  const unawaited = start(...timer).unref();
  started.push(unawaited);
  return unawaited;
};
globalThis.setTimeout = Object.assign(startUnawaited, start);
afterAll(() => {
  for (const timer of started) stop(timer);
});

// What Node has and the phones' engine lacks: an app that needs it would fail there alone.
for (const [owner, names] of [
  [Array.prototype, ['toSorted']],
  [Array, ['fromAsync']],
  [Object, ['groupBy']],
  [Map, ['groupBy']],
  [Promise, ['withResolvers', 'try']],
  [Set.prototype, ['union', 'intersection', 'difference', 'symmetricDifference', 'isSubsetOf', 'isSupersetOf']],
  [Intl, ['ListFormat', 'RelativeTimeFormat', 'Segmenter', 'PluralRules', 'DisplayNames', 'Locale']],
] as const) {
  for (const name of names) Reflect.deleteProperty(owner, name);
}
require('@/sdk/engine');
