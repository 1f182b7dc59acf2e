import { useRoute } from '@react-navigation/native';

/** What the current route was given. For screens that both apps show, each by a route of its own. */
export const useRouteParams = <Params extends object>() => useRoute().params as Params;
