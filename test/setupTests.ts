import { configure } from '@testing-library/react-native';
import { setUpTests } from 'react-native-reanimated';

setUpTests();
// Tests wait for milliseconds, but for seconds on a busy machine.
configure({ asyncUtilTimeout: 10_000 });
