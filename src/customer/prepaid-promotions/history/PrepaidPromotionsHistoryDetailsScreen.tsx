import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { toCurrency } from '@/common';
import type { EPrepaidPromotionScreen, PrepaidPromotionsParamList } from '@/customer/routes/PrepaidPromotionsParamList';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import {
  ZudContainer,
  ZudDivider,
  ZudLabelValueList,
  ZudLoadingIndicator,
  ZudScrollContainer,
  ZudText,
  ZudTileIcon,
} from '@/ui';
import { PROMOTION_ICONS } from './PrepaidPromotionHistoryListItem';
import { PrepaidPromotionHistoryRecipientsList } from './PrepaidPromotionHistoryRecipientsList';
import { type PrepaidPurchaseHistoryItem, usePurchaseDetails } from './usePurchaseHistory';

/** A purchase, and what became of its parts. */
export function PrepaidPromotionsHistoryDetailsScreen() {
  const { params } = useRoute<RouteProp<PrepaidPromotionsParamList, EPrepaidPromotionScreen.HistoryDetails>>();
  const { purchase, loading } = usePurchaseDetails(params.prepaidPurchaseDetailId);

  if (loading) return <ZudLoadingIndicator />;
  if (!purchase) {
    return (
      <SomethingWentWrongScreen
        customText={`No purchase details found for this promotion id: ${params.prepaidPurchaseDetailId}`}
      />
    );
  }
  return (
    <View style={styles.screen}>
      <Summary {...purchase} />
      <ZudDivider />
      <ZudScrollContainer padding={4} gap={4}>
        <View style={styles.recipients}>
          <ZudText.BodyLg fontWeight="bold" color="black" role="heading">
            Recipients
          </ZudText.BodyLg>
          <PrepaidPromotionHistoryRecipientsList recipients={purchase.recipients} />
        </View>
      </ZudScrollContainer>
    </View>
  );
}

function Summary({ promotionType, promotionName, quantity, totalPrice }: PrepaidPurchaseHistoryItem) {
  return (
    <ZudContainer flexDirection="row" alignItems="center" gap={4} padding={4} backgroundColor="white">
      <ZudTileIcon icon={PROMOTION_ICONS[promotionType]} size="sm" backgroundColor="primary" iconColor="white" />
      <ZudContainer flex={1} gap={2}>
        <ZudText.BodyLg fontWeight="bold" color="black" numberOfLines={1}>
          {promotionName}
        </ZudText.BodyLg>
        <ZudLabelValueList
          columnsConfig={{ numColumns: 2 }}
          details={[
            { label: 'Quantity', value: String(quantity) },
            { label: 'Total', value: toCurrency(totalPrice) },
          ]}
        />
      </ZudContainer>
    </ZudContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  recipients: { width: '100%', maxWidth: 720, alignSelf: 'center', gap: 16 },
});
