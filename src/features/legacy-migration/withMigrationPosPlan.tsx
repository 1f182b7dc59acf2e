import type { ComponentType } from 'react';
import { useMigrationRouteParams } from '@/features/legacy-migration/useMigrationRouteParams';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useMigrationContext } from './MigrationContext';
import { type FoundPosPlan, isPlanFound, type PosPlan, type PosPlanId } from './PosPlan';

interface WithFoundPlan {
  migratedPlanData: FoundPosPlan;
}

interface WithPosPlan extends WithFoundPlan {
  /** The plan that the route names: the one that was found, or another one of the same member. */
  posPlan: PosPlan;
  posPlanId: PosPlanId;
}

/** The screen of a plan that was found. It takes the parameters of its route as properties too. */
export function withMigrationPosPlan<Params extends object = object>(
  screenName: string,
  Screen: ComponentType<Params & WithPosPlan>,
) {
  function PosPlanScreen(props: WithFoundPlan & Params & { posPlanId: PosPlanId }) {
    const { migratedPlanData, posPlanId } = props;
    const plans = [migratedPlanData.plan, ...(migratedPlanData.customer?.posPlans ?? [])];
    const posPlan = plans.find(({ pos_plan_id }) => pos_plan_id === posPlanId);

    if (!posPlan) return <SomethingWentWrongScreen customText={`Cannot find pos plan with id: ${posPlanId}`} />;
    return <Screen {...props} posPlan={posPlan} />;
  }

  return withMigratedPlanDataSuccess(
    withMigrationRouteParams<WithFoundPlan, Params & { posPlanId: PosPlanId }>(
      screenName,
      ['posPlanId'],
      PosPlanScreen,
    ),
  );
}

/** The screen with the plan that was found, on the platform or else at a site. */
export function withMigratedPlanDataSuccess<Props extends WithFoundPlan>(Screen: ComponentType<Props>) {
  return function WithMigratedPlanData(props: Omit<Props, keyof WithFoundPlan>) {
    const { migratedPlanData, migratedPlanDataExternal } = useMigrationContext();
    const found = [migratedPlanData, migratedPlanDataExternal].find(isPlanFound);

    if (!found) return <SomethingWentWrongScreen customText="No migrated plan data found. Please try again." />;
    return <Screen {...({ ...props, migratedPlanData: found } as Props)} />;
  };
}

/** The screen with the parameters of its route as properties. */
export function withMigrationRouteParams<Props extends object, Params extends object>(
  screenName: string,
  requiredParams: (keyof Params & string)[],
  Screen: ComponentType<Props & Params>,
) {
  return function WithMigrationRouteParams(props: Props) {
    const params = useMigrationRouteParams<Params>();
    const absent = requiredParams.filter(name => params[name] === undefined || params[name] === null);

    if (absent.length) {
      const customText = `Cannot navigate to ${screenName} without the required parameters: ${absent.join(', ')}`;
      return <SomethingWentWrongScreen customText={customText} />;
    }
    return <Screen {...props} {...(params as Params)} />;
  };
}
