import { configure } from '@testing-library/react-native';
import { setUpTests } from 'react-native-reanimated';

setUpTests();
// What comes, comes at once; on a busy machine that takes a while.
configure({ asyncUtilTimeout: 10_000 });
