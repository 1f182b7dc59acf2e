import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkSeparator, EkText, ZudPillWithText } from '@/ui';
import { CheckoutScreenCard } from './CheckoutScreenCard';

export type CheckoutItem = {
  name: string;
  /** How often or how much of it there is. The price then stands beside it, and has to be a text. */
  infoText?: string;
  price: ReactNode;
  image?: ReactNode;
  warningMessage?: string;
};

/** What is being bought. */
export function CheckoutItems({ items }: { items: CheckoutItem[] }) {
  return (
    <CheckoutScreenCard testID={TEST_IDS.CheckoutItems_CheckoutScreenCard}>
      {items.map((item, index) => (
        // Two washes may come with add-ons of the same name.
        <Fragment key={`${item.name} ${items.indexOf(item)}`}>
          {index > 0 && <EkSeparator testID={TEST_IDS.CheckoutItems_EkSeparator} style={styles.separator} />}
          <View testID={TEST_IDS.CheckoutItems_View_Item} style={styles.item}>
            {item.warningMessage ? (
              <ZudPillWithText
                text={item.warningMessage}
                colorType="warning"
                shade="medium"
                size="md"
                rounded={false}
              />
            ) : null}
            <CheckoutItemRow {...item} />
          </View>
        </Fragment>
      ))}
    </CheckoutScreenCard>
  );
}

export function CheckoutItemRow({ name, infoText, price, image }: CheckoutItem) {
  const { colors } = useZudTheme();
  return (
    <View testID={TEST_IDS.CheckoutItems_View_ItemRowAncestor} style={styles.row}>
      <View testID={TEST_IDS.CheckoutItems_View_ItemRowImage} style={styles.image}>
        {image}
      </View>
      <View testID={TEST_IDS.CheckoutItems_View_ItemName} style={styles.text}>
        <Text>
          <EkText.Bold testID={TEST_IDS.CheckoutItems_EkText_Name}>{`${name} `}</EkText.Bold>
          {infoText ? (
            <EkText testID={TEST_IDS.CheckoutItems_Text_Info} style={{ fontStyle: 'italic' }}>
              {`${infoText}  •  `}
              {price}
            </EkText>
          ) : null}
        </Text>
        {infoText ? null : (
          <EkText.Bold testID={TEST_IDS.CheckoutItem_EkText_Price} size={16} style={{ color: colors.primary }}>
            {price}
          </EkText.Bold>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  separator: { width: '100%' },
  item: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  image: { width: 45, height: 45, alignItems: 'center', justifyContent: 'center' },
  text: { maxWidth: '87%', flexShrink: 1 },
});
