import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { RootParamList } from './RootParamList';

/**
 * The navigation of the calling screen, with the routes of the customer app's root stack. They can be reached from any
 * screen: a route that the nearest navigator lacks is looked for in those around it.
 */
export const useRootNavigation = () => useNavigation<NativeStackNavigationProp<RootParamList>>();
