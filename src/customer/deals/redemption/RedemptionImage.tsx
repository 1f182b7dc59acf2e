import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { isRedeemed } from '@/customer/deals/redemptions';
import { ZudImage } from '@/ui';
import type { RedemptionProps } from './DealRedemptionPicker';
import { LimitedRedemptionButton } from './LimitedRedemptionButton';

export function RedemptionImage({ deal, isRevealed, reveal }: RedemptionProps) {
  if (deal.show_redeem_button && !isRevealed && !isRedeemed(deal)) {
    return <LimitedRedemptionButton deal={deal} afterDealRedeemed={reveal} />;
  }
  return (
    <View style={{ alignItems: 'center' }}>
      <ZudImage
        testID={deal.show_redeem_button ? TEST_IDS.RedemptionImage_Image_ShowCode : TEST_IDS.RedemptionImage_Image}
        uri={deal.deal_image__c}
        width={200}
        height={200}
        resizeMode="contain"
        accessibilityLabel={deal.name}
      />
    </View>
  );
}
