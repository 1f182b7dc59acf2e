import { useState } from 'react';
import { EBrandingImage, EConfigurableText, EEndpointType } from '@/common';
import { EkLoadingScreen, useApi, useConfigurableText, useFetchData } from '@/core';
import { ERootScreens } from '@/customer/routes/ERootScreens';
import { EGiftCardsScreens } from '@/customer/routes/GiftCardsParamList';
import { useRootNavigation } from '@/customer/routes/useRootNavigation';
import { useUserContext } from '@/customer/user/UserContext';
import { GiftCardHistoryModal } from '@/features/gift-cards/card/GiftCardHistoryModal';
import type { GiftCardRecord } from '@/features/gift-cards/GiftCardRecord';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { copyText } from '@/sdk/clipboard';
import { EmptyViewPlaceholder, ZudFlatList, ZudSnackbar, ZudTabletSpacingContainer } from '@/ui';
import { GiftCardHistoryItem } from './GiftCardHistoryItem';
import { canResend, canSeeRecipient } from './resendOptions';

/** The gift cards that the customer has bought, got and redeemed. */
export function GiftCardsHistoryScreen() {
  const { get } = useApi(EEndpointType.User, 'gift-cards');
  const { data, isError, retry, setData } = useFetchData(() => get<GiftCardRecord[]>('get-gift-card-history'));
  const { external_id__c: userId, email__c } = useUserContext().currentMobileUser;
  const navigation = useRootNavigation();
  const text = useConfigurableText();
  const [selectedCard, selectCard] = useState<GiftCardRecord>();
  const [isCopied, setIsCopied] = useState(false);

  if (!data) return isError ? <SomethingWentWrongScreen retry={retry} /> : <EkLoadingScreen />;
  if (!data.length) {
    const message = text(EConfigurableText.GiftCardNoHistoryBody);
    return (
      <EmptyViewPlaceholder
        brandImage={EBrandingImage.GiftCardsNoHistory}
        title={text(EConfigurableText.GiftCardNoHistoryTitle, 'No gift cards yet', message && 'mayBeEmpty')}
        message={message}
      />
    );
  }

  const open = (card: GiftCardRecord) => {
    if (card.redeemed_by_user_external_id !== userId) return selectCard(card);
    navigation.navigate(ERootScreens.GiftCards, {
      screen: EGiftCardsScreens.Details,
      params: { giftCardId: card.id },
    });
  };

  return (
    <>
      <ZudFlatList
        data={data}
        keyExtractor={({ id }) => id}
        contentContainerProps={{ padding: 4, gap: 4 }}
        renderItem={({ item: card }) => (
          <ZudTabletSpacingContainer>
            <GiftCardHistoryItem
              giftCard={card}
              isOwn={card.redeemed_by_user_external_id === userId || card.recipient_email === email__c}
              onPress={() => open(card)}
              onCopy={async () => setIsCopied(await copyText(card.code))}
            />
          </ZudTabletSpacingContainer>
        )}
      />
      <GiftCardHistoryModal
        giftCard={selectedCard}
        currentUserExternalId={userId}
        resendEmailConfig={{
          showEmailInputField: canSeeRecipient(selectedCard, userId),
          showResendEmailButton: canResend(selectedCard, userId),
        }}
        onClose={() => selectCard(undefined)}
        onSendEmail={changed => {
          setData(data.map(card => (card.id === changed.id ? changed : card)));
          selectCard(changed);
        }}
      />
      <ZudSnackbar
        type="success"
        label="Copied to clipboard"
        visible={isCopied}
        onDismiss={() => setIsCopied(false)}
        duration={2000}
      />
    </>
  );
}
