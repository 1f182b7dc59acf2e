import { useRoute } from '@react-navigation/native';

/** The parameters of the current route. One without any gives an empty record. */
export function useMigrationRouteParams<Params extends object>(): Partial<Params> {
  return useRoute().params ?? {};
}
