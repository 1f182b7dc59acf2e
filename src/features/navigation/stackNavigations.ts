import { type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { PrepaidPromotionsParamList } from './PrepaidPromotionsParamList';

/** Each is for the screens of the stack in its name. */
export const useWashNavigation = useStackNavigation;
export const useMenuNavigation = useStackNavigation;
export const useMigrationNavigation = useStackNavigation;

export function usePrepaidPromotionsNavigation() {
  return useNavigation<NativeStackNavigationProp<PrepaidPromotionsParamList>>();
}

/** The parameters of the current route. One without any gives an empty record. */
export function useMigrationRouteParams<Params extends object>(): Partial<Params> {
  return useRoute().params ?? {};
}

function useStackNavigation() {
  return useNavigation<NativeStackNavigationProp<ParamListBase>>();
}
