import { StyleSheet, View } from 'react-native';
import { EConfigurableText, getStripePaymentTermLabel } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { useAttendantModePersonalAccountWarning } from '@/features/accounts/useAttendantModePersonalAccountWarning';
import { GarageEditCard } from '@/features/garage/GarageEditCard';
import type { ProductPrice } from '@/features/products/Product';
import { useProductsContext } from '@/features/products/ProductsContext';
import type { PriceInfo } from '@/features/products/prices/getPriceInfo';
import { EkText } from '@/ui';
import { CardTextButton } from './CardTextButton';

export type PriceDisplay = PriceInfo;

interface ActivePlanCardProps {
  priceDisplay: PriceDisplay;
  currentPrice: ProductPrice | undefined;
  navToManageMembership: () => void;
}

export function ActivePlanCard({ priceDisplay, currentPrice, navToManageMembership }: ActivePlanCardProps) {
  const { getPlanNameByPriceId } = useProductsContext();
  const warn = useAttendantModePersonalAccountWarning();
  const text = useConfigurableText();

  return (
    <GarageEditCard header="Active Plan">
      <View style={styles.text}>
        {currentPrice && (
          <EkText.Bold testID={TEST_IDS.GarageEditPlanAndPayment_EkText_PlanName} size={16}>
            {getPlanNameByPriceId(currentPrice.id)}
          </EkText.Bold>
        )}
        <EkText testID={TEST_IDS.GarageEditPlanAndPayment_EkText_PaymentTermLabelOverride}>
          {getStripePaymentTermLabel(currentPrice?.metadata, `${priceDisplay.text} / ${priceDisplay.label}`)}
        </EkText>
      </View>
      <CardTextButton
        testID={TEST_IDS.GarageEditPlanAndPayment_Pressable_ShowAttendantAccountWarning}
        label={text(EConfigurableText.EditVehicleScreenModifySubscriptionButton, 'Manage')}
        onPress={() => warn(navToManageMembership)}
      />
    </GarageEditCard>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 } });
