import { RewardsCardTab } from './card/RewardsCardTab';
import { RewardsConnectScreen } from './connect/RewardsConnectScreen';
import { useKrsContext } from './KrsContext';

/** The card alone, for a customer who is at a wash. */
export function RewardsWashModalScreen() {
  return useKrsContext().cardNumber === null ? <RewardsConnectScreen /> : <RewardsCardTab />;
}
