import { Image, StyleSheet, View } from 'react-native';
import { EConfigurableText, getWashTypePrice, toCents, toDisplayDate, toDollars } from '@/common';
import { TEST_IDS, useConfigurableText, useZudTheme } from '@/core';
import { type CheckoutItem, CheckoutItems } from '@/features/checkout/items/CheckoutItems';
import { EkCarWashSvg } from '@/features/checkout/items/EkCarWashSvg';
import type { WashAmountDue } from '@/features/checkout/wash-selection/WashAmountDue';
import type { AddOn, WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { PurchasedWashes } from '@/features/wash-checkout/getPurchasedWashes';
import { EkText, Icon } from '@/ui';
import { useExpirationDate } from './useExpirationDate';

type PayPerWashCardsProps = PurchasedWashes & { amountDue: WashAmountDue; isRemoteWash: boolean };

/** What is bought: each wash with its add-ons, and their prices. */
export function PayPerWashCards({
  washType,
  addOns,
  interiorWashType,
  interiorAddOns,
  detailWashType,
  detailAddOns,
  amountDue,
  isRemoteWash,
}: PayPerWashCardsProps) {
  const { colors } = useZudTheme();
  const useBy = useRemoteWashUseBy(isRemoteWash);

  const describe = (wash?: WashTypeWithAddOns | null, extras?: AddOn[] | null, due?: { total: number } | null) =>
    wash
      ? [
          {
            name: wash.display_name || wash.name,
            image: <EkCarWashSvg fill={colors.accent} />,
            price: <WashPrice washType={wash} isIncluded={due?.total === 0 && wash.price__c !== 0} />,
            warningMessage: useBy && `Use by ${useBy}`,
          },
          ...(extras ?? []).map(describeAddOn),
        ]
      : [];

  return (
    <CheckoutItems
      items={[
        ...describe(washType, addOns, amountDue.washTypeAmountDue),
        ...describe(interiorWashType, interiorAddOns, amountDue.interiorWashTypeAmountDue),
        ...describe(detailWashType, detailAddOns, amountDue.detailWashTypeAmountDue),
      ]}
    />
  );
}

/** A wash that is bought away from the site has to be used some day. At the site, too, a phone can take itself for off it. */
function useRemoteWashUseBy(isRemoteWash: boolean) {
  const { currentLocation } = useLocationContext();
  const { expirationDate } = useExpirationDate({ key: 'remote_wash_expiration_interval' });
  return isRemoteWash && !currentLocation && expirationDate ? toDisplayDate(expirationDate) : undefined;
}

function WashPrice({ washType, isIncluded }: { washType: WashTypeWithAddOns; isIncluded: boolean }) {
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  const price = toDollars(toCents(getWashTypePrice(washType) ?? 0));
  if (!isIncluded) return price;
  return (
    <>
      <EkText.Bold
        testID={TEST_IDS.PayPerWashItemCards_EkText_Price}
        size={16}
        style={{ color: colors.primary, textDecorationLine: 'line-through' }}
      >
        {price}
      </EkText.Bold>{' '}
      <EkText testID={TEST_IDS.PayPerWashItemCards_EkText_IncWPlan} size={14}>
        {text(EConfigurableText.MemberWashText, 'Included With Plan')}
      </EkText>
    </>
  );
}

function describeAddOn(addOn: AddOn): CheckoutItem {
  const { name, price, washTypeAddOnAvailable } = addOn;
  const dollars = washTypeAddOnAvailable?.priceOverride ?? price ?? 0;
  return { name, price: toDollars(toCents(dollars)), image: <AddOnPicture {...addOn} /> };
}

function AddOnPicture({ display_tile_image, display_tile_text }: AddOn) {
  const { colors } = useZudTheme();
  if (display_tile_image) {
    return (
      <Image testID={TEST_IDS.PayPerWashItemCards_Image} source={{ uri: display_tile_image }} style={styles.picture} />
    );
  }
  return (
    <View testID={TEST_IDS.PayPerWashItemCards_View} style={[styles.picture, styles.words]}>
      {display_tile_text ? (
        <EkText.Bold
          testID={TEST_IDS.PayPerWashItemCards_EkTextBold_TileHeader}
          numberOfLines={2}
          ellipsizeMode="tail"
          style={styles.text}
        >
          {display_tile_text}
        </EkText.Bold>
      ) : (
        <Icon name="plus" iconColor={colors.accent} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 45, height: 45 },
  words: { alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});
