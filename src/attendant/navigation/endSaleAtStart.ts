import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { goBackToOpenRoutes } from '@/features/navigation/goBackToOpenRoutes';

const { AutomatedVehicleDetection, Home, InteriorHome, InteriorServices } = EAttendantWizardScreens;
const BOARDS: string[] = [AutomatedVehicleDetection, InteriorServices];
const STARTS = [...BOARDS, Home, InteriorHome];

/**
 * For the wizard's `UNSTABLE_router`. Whoever comes to a board or a home screen has finished with the sale before, and can't
 * go back into it: it would go on for somebody else.
 */
export function endSaleAtStart<Routes extends ParamListBase, Action extends NavigationAction>(
  router: Router<StackNavigationState<Routes>, Action>,
): Partial<Router<StackNavigationState<Routes>, Action>> {
  const { getStateForAction } = { ...router, ...goBackToOpenRoutes(router) };
  return {
    getStateForAction(state, action, options) {
      const next = getStateForAction(state, action, options);
      const shown = next?.routes.at(-1);
      if (action.type !== 'NAVIGATE' || !next || !shown || !STARTS.includes(shown.name)) return next;
      const routes = [...next.routes.slice(0, -1).filter(({ name }) => BOARDS.includes(name)), shown];
      return { ...next, routes, index: routes.length - 1 } as typeof next;
    },
  };
}
