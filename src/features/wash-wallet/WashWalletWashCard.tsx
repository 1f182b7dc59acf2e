import { formatAddOns, getIsDateBefore, toDisplayDate } from '@/common';
import { ExpiringSoonHeader, ZudCardWithHeaderAndFooter } from '@/ui';
import type { WalletWash } from './useWashWalletEndpoints';

interface WashWalletWashCardProps {
  prepaidWash: WalletWash;
  onPress: (wash: WalletWash) => unknown;
}

export function WashWalletWashCard({ prepaidWash, onPress }: WashWalletWashCardProps) {
  const { washTypeName, addOns, created, expiration_date } = prepaidWash;
  const isExpiringSoon = getIsDateBefore(expiration_date);

  return (
    <ZudCardWithHeaderAndFooter
      mainText={washTypeName}
      subTexts={[formatAddOns(addOns, 2, 'No Add Ons')]}
      iconProps={{ icon: 'car-wash', size: 'sm' }}
      renderHeader={isExpiringSoon ? () => <ExpiringSoonHeader /> : undefined}
      showArrow
      footerLeftTextConfig={{ text: `Purchased ${toDisplayDate(created)}`, color: 'info' }}
      footerRightTextConfig={
        expiration_date
          ? { text: `Expires ${toDisplayDate(expiration_date)}`, color: isExpiringSoon ? 'error' : 'info' }
          : undefined
      }
      clickAction={() => onPress(prepaidWash)}
    />
  );
}
