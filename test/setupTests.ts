import { configure } from '@testing-library/react-native';
import { setUpTests } from 'react-native-reanimated';

setUpTests();
// Tests wait for milliseconds, but for seconds on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

// What a test leaves unanswered would keep the process waiting until the app gives it up.
const start = globalThis.setTimeout;
const startUnawaited = (...timer: Parameters<typeof start>) => start(...timer).unref();
globalThis.setTimeout = Object.assign(startUnawaited, start);
