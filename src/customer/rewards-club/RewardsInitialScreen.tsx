import { RewardsManagementScreen } from './card/RewardsManagementScreen';
import { RewardsConnectScreen } from './connect/RewardsConnectScreen';
import { useKrsContext } from './KrsContext';

export function RewardsInitialScreen() {
  return useKrsContext().cardNumber === null ? <RewardsConnectScreen /> : <RewardsManagementScreen />;
}
