import { StyleSheet, View } from 'react-native';
import type { PrepaidPromotionRecipient } from '@/features/prepaid-promotions/PrepaidPromotionRecipient';
import { ZudCounter, ZudIconButton, ZudText } from '@/ui';
import { isSameEmail } from './isSameEmail';

interface RecipientItemProps {
  recipient: PrepaidPromotionRecipient;
  /** Marks the user's own part. */
  currentUserEmail?: string | null;
  /** What there is to give out, and how much of it all have together. */
  productQuantity: number;
  allocatedQuantity: number;
  updateRecipientQuantity: (quantity: number) => void;
  onDelete: () => void;
}

/** Someone who gets a part of the purchase, and how much. */
export function RecipientItem({
  recipient: { firstName, lastName, email, quantity },
  currentUserEmail,
  productQuantity,
  allocatedQuantity,
  updateRecipientQuantity,
  onDelete,
}: RecipientItemProps) {
  const name = [firstName, lastName].filter(Boolean).join(' ');

  return (
    <View style={styles.row}>
      <View style={styles.person}>
        <ZudText.BodyMd fontWeight="bold" color="black" numberOfLines={1}>
          {isSameEmail(email, currentUserEmail) ? `${name} (me)` : name}
        </ZudText.BodyMd>
        <ZudText.BodySm color="info" numberOfLines={1}>
          {email}
        </ZudText.BodySm>
      </View>
      <View style={styles.part}>
        <ZudCounter
          dense
          accessibilityLabel={`Quantity for ${name}`}
          quantity={quantity}
          minQuantity={1}
          maxQuantity={productQuantity - (allocatedQuantity - quantity)}
          onQuantityChange={updateRecipientQuantity}
        />
        <ZudIconButton
          icon="trash-can-outline"
          accessibilityLabel={`Remove ${name}`}
          buttonType="text"
          colorType="primary"
          size="sm"
          onPress={onDelete}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // On a phone the quantity stands below the name, which would else be cut off.
  row: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  // If it could shrink as well, phones would begin with nothing in place of the 200.
  person: { flexGrow: 1, flexBasis: 200 },
  part: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: 8 },
});
