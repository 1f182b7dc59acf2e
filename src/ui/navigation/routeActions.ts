import {
  CommonActions,
  type GenericNavigation,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';

/** The navigation object that a screen gets from its navigator. */
type ScreenNavigation = Pick<
  GenericNavigation<ParamListBase>,
  'getParent' | 'getState' | 'isFocused' | 'reset' | 'dispatch' | 'goBack'
>;

export function getRootNavigation(navigation: ScreenNavigation): ScreenNavigation {
  const parent = navigation.getParent();
  return parent ? getRootNavigation(parent) : navigation;
}

/** For `dispatch`: closes what was opened last. A navigator always keeps its first route. */
export function removeLastRoute(state: NavigationState) {
  const routes = state.routes.length > 1 ? state.routes.slice(0, -1) : state.routes;
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
}

/** For `dispatch`: puts one route in the place of all others. */
export const resetToOnly = (name: string, params?: object) => (state: NavigationState) =>
  CommonActions.reset({ ...state, routes: [{ name, params }], index: 0 });

export const resetToCustom = (routes: { name: string; params?: object }[], index: number) =>
  CommonActions.reset({ routes, index });

/** Lets the navigator in the named route start afresh when it is shown next. */
export function resetRouteState(navigation: ScreenNavigation, routeName: string) {
  updateRoute(navigation, routeName, route => ({ ...route, state: undefined }));
}

/** Takes the navigator in the named route back to its first screen. */
export function popToTopRoute(navigation: ScreenNavigation, routeName: string) {
  updateRoute(navigation, routeName, ({ state, ...route }) => ({
    ...route,
    state: state && ({ ...state, index: 0, routes: state.routes.slice(0, 1) } as typeof state),
  }));
}

/** Leaves the stack as a whole; the outermost one goes back to its first screen. */
export function goBackToPreviousStack(navigation: ScreenNavigation) {
  const parent = navigation.getParent();
  if (!parent) {
    navigation.dispatch(StackActions.popToTop());
  } else if (parent.isFocused()) {
    // Else the stack has been left, and this is a second press.
    parent.goBack();
  }
}

type Route = NavigationState['routes'][number];

function updateRoute(navigation: ScreenNavigation, routeName: string, update: (route: Route) => Route) {
  const state = navigation.getState();
  if (state) {
    const routes = state.routes.map(route => (route.name === routeName ? update(route) : route));
    navigation.reset({ ...state, routes });
  }
}
