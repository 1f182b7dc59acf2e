import { ERootScreens } from '@/customer/routes/ERootScreens';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { KrsButton } from '@/features/wash-codes/buttons/KrsButton';
import { useKrsContext } from './KrsContext';

/** The way from a wash code to the rewards card, where the tenant has a rewards club. */
export function RewardsCardButton() {
  const { isActive, cardNumber } = useKrsContext();
  const navigation = useRootNavigation();
  if (!isActive) return null;
  return <KrsButton hasCard={cardNumber !== null} onPress={() => navigation.navigate(ERootScreens.KrsWashScreen)} />;
}
