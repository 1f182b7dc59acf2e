import { StyleSheet, View } from 'react-native';
import { EPrepaidPromotionType } from '@/common';
import type { MobileUser } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import type { PrepaidPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import type { PrepaidPromotionRecipient } from '@/features/prepaid-promotions/PrepaidPromotionRecipient';
import { AddRecipientModal } from '@/features/prepaid-promotions/recipients/AddRecipientModal';
import { PrepaidPromotionSummaryCard } from '@/features/prepaid-promotions/recipients/PrepaidPromotionSummaryCard';
import { RecipientItem } from '@/features/prepaid-promotions/recipients/RecipientItem';
import { ZudActionButton, ZudActionButtonFooter, ZudContainer, ZudKeyboardAwareScrollView, ZudText } from '@/ui';
import { EXPIRATION_KEYS } from './expirationKeys';
import { useSelectRecipientsForm } from './useSelectRecipientsForm';

interface SelectRecipientsFormProps {
  promotion: PrepaidPromotion;
  promotionType: EPrepaidPromotionType;
  /** Washes or plans to give out. */
  productQuantity: number;
  onSubmit: (recipients: PrepaidPromotionRecipient[]) => void;
  onCancel: () => void;
}

export function SelectRecipientsForm({
  promotion,
  promotionType,
  productQuantity,
  onSubmit,
  onCancel,
}: SelectRecipientsFormProps) {
  const { currentMobileUser } = useUserContext();
  const { recipientList, allocatedQuantity, ...form } = useSelectRecipientsForm({
    defaultRecipient: describeBuyer(currentMobileUser, productQuantity),
    productQuantity,
  });
  const unit = promotionType === EPrepaidPromotionType.Plan ? 'plans' : 'washes';

  return (
    <View style={styles.screen}>
      <ZudKeyboardAwareScrollView keyboardDismissMode="on-drag">
        <View style={styles.content}>
          <PrepaidPromotionSummaryCard
            prepaidPromotionDetail={promotion.prepaidPromotionDetail}
            expirationIntervalType={EXPIRATION_KEYS[promotionType]}
          />
          {recipientList.length > 0 && (
            <ZudContainer
              alignItems="center"
              gap={4}
              padding={4}
              backgroundColor="white"
              borderWidth={1}
              borderColor="borderGray"
            >
              <ZudText.BodyMd fontWeight="bold" color="black" accessibilityLiveRegion="polite">
                {`${allocatedQuantity} out of ${productQuantity}  ${unit} allocated`}
              </ZudText.BodyMd>
              {recipientList.map((recipient, index) => (
                <RecipientItem
                  // A row keeps nothing of its own.
                  // biome-ignore lint/suspicious/noArrayIndexKey: one person may get several parts
                  key={index}
                  recipient={recipient}
                  currentUserEmail={currentMobileUser.email__c}
                  productQuantity={productQuantity}
                  allocatedQuantity={allocatedQuantity}
                  updateRecipientQuantity={quantity => form.handleUpdateRecipientQuantity(quantity, index)}
                  onDelete={() => form.handleDeleteRecipient(index)}
                />
              ))}
            </ZudContainer>
          )}
          <ZudActionButton
            label={recipientList.length ? 'Add Another Recipient' : 'Add Recipient'}
            mode="secondary-action-outlined"
            disabled={allocatedQuantity >= productQuantity}
            onPress={form.addRecipient}
          />
        </View>
      </ZudKeyboardAwareScrollView>
      <ZudActionButtonFooter
        flexDirection="row"
        actions={[
          { label: 'Back', mode: 'secondary-action-outlined', onPress: onCancel },
          {
            label: 'continue',
            mode: 'principal-action',
            disabled: !form.isValid,
            onPress: () => onSubmit(recipientList),
          },
        ]}
      />
      <AddRecipientModal
        visible={form.isAddingRecipient}
        onDismiss={form.cancelAddRecipient}
        addRecipient={form.submitRecipient}
        currentUserEmail={currentMobileUser.email__c}
        maxQuantity={productQuantity - allocatedQuantity}
        enableSendDateSelection
        promotionType={promotionType}
      />
    </View>
  );
}

function describeBuyer({ name, email__c }: MobileUser, quantity: number): PrepaidPromotionRecipient {
  const [firstName = '', lastName] = (name ?? '').split(' ');
  return { firstName, lastName, email: email__c ?? '', message: '', quantity };
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { width: '100%', maxWidth: 720, alignSelf: 'center', padding: 16, gap: 16 },
});
