import { openDeal } from '@/customer/links/openDeal';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import type { Deal } from '@/features/deals/Deal';
import { EkGoToButton } from '@/ui';

export function GoToDealButton({ deal }: { deal: Deal }) {
  const navigation = useRootNavigation();

  const navToDeal = () => {
    // A second tap comes while the message is on its way out.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    openDeal(navigation, deal, { selectDealsTab: true });
  };

  return <EkGoToButton onPress={navToDeal}>{deal.link_action_label__c || 'View More'}</EkGoToButton>;
}
