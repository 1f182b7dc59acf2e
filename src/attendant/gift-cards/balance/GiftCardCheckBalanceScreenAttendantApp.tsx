import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type GiftCardCodeForm, GiftCardCodeInput } from '@/attendant/gift-cards/GiftCardCodeInput';
import { TEST_IDS } from '@/core';
import { useGiftCardApi } from '@/features/checkout/adjustments/useGiftCardApi';
import { useGiftCardBalanceCheckContext } from '@/features/gift-cards/balance/GiftCardBalanceCheckContext';
import type {
  GiftCardBalanceData,
  GiftCardBalanceTransaction,
} from '@/features/gift-cards/balance/useGiftCardBalanceCheckState';
import {
  useOneAtATime,
  withForm,
  ZudContainer,
  ZudFooter,
  ZudPage,
  ZudTabletSpacingContainer,
  ZudText,
  ZudWideFormSubmitButton,
} from '@/ui';
import { FIRST_PAGE } from './useNextTransactions';

export const GiftCardCheckBalanceScreenAttendantApp = withForm({}, () => {
  const { lookupGiftCardByCode, getTransactionHistoryWithPaging } = useGiftCardApi();
  const { setBalanceData, setTransactions, setHasMoreTransactions, goToShowBalanceScreen } =
    useGiftCardBalanceCheckContext();
  const { isFocused } = useNavigation();
  const { isBusy, run } = useOneAtATime();
  const [message, setMessage] = useState<string>();

  const lookUp = async (code: string) => {
    const balance = await lookupGiftCardByCode<GiftCardBalanceData>(code);
    if (!balance) return setMessage('Gift card not found. Please check the code and try again.');
    const history = await getTransactionHistoryWithPaging<GiftCardBalanceTransaction>(code, FIRST_PAGE);
    if (!isFocused()) return;
    // Together, so that no card is shown with the history of another.
    setBalanceData(balance);
    setTransactions(history?.transactions ?? []);
    setHasMoreTransactions(history?.hasMore ?? false);
    goToShowBalanceScreen();
  };

  const submit = ({ giftCardCode }: GiftCardCodeForm) => {
    setMessage(undefined);
    // The request has reported it.
    return run(() => lookUp(giftCardCode)).catch(() => setMessage('Unable to look up gift card. Please try again.'));
  };

  return (
    <ZudPage
      footer={{
        children: (
          <ZudFooter>
            <ZudWideFormSubmitButton
              label="CONTINUE"
              submitFormAction={submit}
              checkIsDirty={false}
              loading={isBusy}
              disabled={isBusy}
            />
          </ZudFooter>
        ),
      }}
    >
      <ZudTabletSpacingContainer padding={4}>
        <ZudContainer testID={TEST_IDS.GiftCardCheckBalanceScreenAttendant_ZudContainer} gap={4}>
          <GiftCardCodeInput />
          {message && (
            <ZudText.BodyMd color="error" align="center" role="alert">
              {message}
            </ZudText.BodyMd>
          )}
        </ZudContainer>
      </ZudTabletSpacingContainer>
    </ZudPage>
  );
});
