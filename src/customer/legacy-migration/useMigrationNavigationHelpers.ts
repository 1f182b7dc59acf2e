import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import type { MigrationParamList } from '@/customer/routes/MigrationParamList';
import { useMigrationNavigation } from '@/customer/routes/stackNavigations';
import type { PosPlan } from '@/features/legacy-migration/PosPlan';

/** Leads from step to step of the migration. */
export function useMigrationNavigationHelpers() {
  const { navigate: navToScreen } = useNavigation<NativeStackNavigationProp<MigrationParamList>>();
  return { navToScreen };
}

/** Where it goes on once the plan has its vehicle. Nobody who has gone back meanwhile is taken along. */
export function useMigrationNavAfterVehicle({ pos_plan_id }: Pick<PosPlan, 'pos_plan_id'>) {
  const { navToScreen } = useMigrationNavigationHelpers();
  const { isFocused } = useMigrationNavigation();

  return {
    migrationNavAfterVehicle() {
      if (isFocused()) navToScreen(EMigrationScreens.ConfirmPayment, { posPlanId: pos_plan_id });
    },
  };
}
