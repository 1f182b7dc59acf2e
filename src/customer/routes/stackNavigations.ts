import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { PrepaidPromotionsParamList } from './PrepaidPromotionsParamList';

/** Each is for the screens of the stack in its name. */
export const useWashNavigation = useStackNavigation;
export const useMenuNavigation = useStackNavigation;
export const useMigrationNavigation = useStackNavigation;

export function usePrepaidPromotionsNavigation() {
  return useNavigation<NativeStackNavigationProp<PrepaidPromotionsParamList>>();
}

function useStackNavigation() {
  return useNavigation<NativeStackNavigationProp<ParamListBase>>();
}
