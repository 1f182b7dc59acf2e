import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

/**
 * For a stack's `UNSTABLE_router`: whoever navigates to a route that lies further down goes back to it. A second one of
 * the same kind would open otherwise.
 */
export function goBackToOpenRoutes<Routes extends ParamListBase, Action extends NavigationAction>({
  getStateForAction,
}: Router<StackNavigationState<Routes>, Action>): Partial<Router<StackNavigationState<Routes>, Action>> {
  return {
    getStateForAction: (state, action, options) =>
      getStateForAction(
        state,
        action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
        options,
      ),
  };
}
