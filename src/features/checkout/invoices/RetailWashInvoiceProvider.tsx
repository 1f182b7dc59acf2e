import { type PropsWithChildren, useRef, useState } from 'react';
import { type Invoice, isPaid } from '@/common';
import { useOnChange } from '@/core';
import { useInvoiceGiftCards } from '@/features/checkout/adjustments/useInvoiceGiftCards';
import { useStoredWashInvoiceHelpers } from '@/features/checkout/adjustments/useStoredWashInvoiceHelpers';
import { useTipInvoiceHelpers } from '@/features/checkout/adjustments/useTipInvoiceHelpers';
import type { IsStillWanted } from '@/features/checkout/paying/PaymentWay';
import { isLinkedCode, useLinkedPromoCode } from '@/features/checkout/promo-codes/useLinkedPromoCode';
import {
  EPromoCodeDeviceUseUpdateType,
  useCouponWithDevice,
} from '@/features/checkout/promo-validation/useCouponWithDevice';
import { usePayPerWashPromoCode } from '@/features/checkout/promo-validation/usePayPerWashPromoCode';
import { useValidatePromoCode } from '@/features/checkout/promo-validation/useValidatePromoCode';
import { useTotalCardData } from '@/features/checkout/totals/useTotalCardData';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { AppliedGiftCardState } from './AppliedGiftCardState';
import type { InvoiceHolder } from './InvoiceHolder';
import { findStoredWashInvoiceItem } from './invoiceLines';
import { RetailWashInvoiceContextProvider } from './RetailWashInvoiceContext';
import type { StoredWashState } from './StoredWashState';
import { useInvoice } from './useInvoice';

type RetailWashInvoiceProps = PropsWithChildren<{
  /** The draft with which the server has asked for a payment. */
  initialInvoice?: Invoice | null;
  vehicleId: number | null;
  /** Of the staff who sell the wash at the lane. */
  tunnelSessionId: number | string | null;
  /** Asked before the wash is paid, in whichever way. */
  isStillWanted?: IsStillWanted;
  /** Leads to the choice of a wash where this one was left unpaid for hours. */
  onOutdated: () => unknown;
}>;

/** Holds the invoice of a wash for its checkout, with everything that can be put on it. */
export function RetailWashInvoiceProvider({
  initialInvoice,
  vehicleId,
  tunnelSessionId,
  isStillWanted,
  onOutdated,
  children,
}: RetailWashInvoiceProps) {
  const holder = useInvoice(async () => initialInvoice, true, { isStillWanted, onOutdated });
  const { invoice, modifyInvoice, payBy, payInvoice, refreshInvoice, loading, useWalletBalance, setUseWalletBalance } =
    holder;
  const storedWash = useStoredWash(holder);
  const giftCards = useInvoiceGiftCards(holder);
  const promoCode = usePromoCode(holder, giftCards.appliedGiftCardStates, vehicleId, tunnelSessionId);
  const tip = useTip(holder);
  const { initialPromoCode } = useGetWashContext();
  const { subtotal, storedWashPromotionDiscount } = useTotalCardData(invoice);
  // Until the code of a deal is judged, nobody may pay what the wash costs without it.
  const isJudgingCode = useLinkedPromoCode({
    // Where a stored wash pays for everything, the code would be used up for nothing.
    code: subtotal > storedWashPromotionDiscount ? initialPromoCode : undefined,
    invoice,
    isChanging: loading,
    ...promoCode,
  });

  const loadedId = useRef(initialInvoice?.id);
  useOnChange(() => {
    if (loadedId.current !== initialInvoice?.id) refreshInvoice();
    loadedId.current = initialInvoice?.id;
  }, [initialInvoice?.id]);

  return (
    <RetailWashInvoiceContextProvider
      value={{
        invoice,
        loadingInvoice: loading || isJudgingCode,
        modifyInvoice,
        payBy,
        payInvoice,
        useWalletBalance,
        setUseWalletBalance,
        ...storedWash,
        ...giftCards,
        ...promoCode,
        ...tip,
      }}
    >
      {children}
    </RetailWashInvoiceContextProvider>
  );
}

/** The wash from the customer's wash wallet that pays for this one, unless they keep it for later. */
function useStoredWash({ invoice, modifyInvoice }: InvoiceHolder) {
  const { storedWashId, washType } = useGetWashContext().washSelections;
  const { updateInvoice } = useStoredWashInvoiceHelpers();
  const selected = {
    storedWashApplied: !!storedWashId,
    storedWashAvailable: !!storedWashId,
    washTypeName: washType?.display_name || washType?.name || '',
  };
  const [storedWashState, setState] = useState<StoredWashState>(selected);
  const [selectedId, setSelectedId] = useState(storedWashId);
  if (storedWashId !== selectedId) {
    setSelectedId(storedWashId);
    setState(selected);
  }

  const updateInvoiceForStoredWash = async (action: 'add' | 'remove') => {
    if (!storedWashId || !washType || !invoice) return;
    await modifyInvoice(() => updateInvoice(invoice, { storedWashId, washTypeId: washType.external_id__c, action }));
  };

  /** The customer sees what the invoice says, also when it couldn't be changed. */
  const apply = async (storedWashApplied: boolean) => {
    if (storedWashApplied && findStoredWashInvoiceItem(invoice)) return;
    await updateInvoiceForStoredWash(storedWashApplied ? 'add' : 'remove').catch(() => {
      setState(state => ({ ...state, storedWashApplied: !storedWashApplied }));
    });
  };
  // Once for each invoice and each stored wash.
  useOnChange(() => {
    if (storedWashId && storedWashState.storedWashApplied) apply(true);
  }, [invoice?.id, storedWashId]);

  return {
    storedWashState,
    setStoredWashState(next: StoredWashState) {
      setState(next);
      if (next.storedWashApplied !== storedWashState.storedWashApplied) apply(next.storedWashApplied);
    },
    updateInvoiceForStoredWash,
  };
}

function usePromoCode(
  holder: InvoiceHolder,
  appliedGiftCardStates: AppliedGiftCardState[],
  vehicleId: number | null,
  tunnelSessionId: number | string | null,
) {
  const { invoice } = holder;
  const { validatePromoCodeCallback, ...promoCode } = usePayPerWashPromoCode(holder, appliedGiftCardStates);
  const countUse = useCouponWithDevice();
  const { initialPromoCode, setInitialPromoCode } = useGetWashContext();
  const countsWashType = !findStoredWashInvoiceItem(invoice);
  const validation = useValidatePromoCode(
    invoice && validatePromoCodeCallback(invoice, countsWashType, vehicleId, tunnelSessionId),
  );

  // A code is used by buying something with it, however that is paid. That of a link waits for a wash that it is good for.
  const isDone = isPaid(invoice);
  useOnChange(() => {
    if (!isDone || !promoCode.appliedPromoCode) return;
    if (isLinkedCode(promoCode.appliedPromoCode, initialPromoCode)) setInitialPromoCode(undefined);
    countUse(promoCode.appliedPromoCode.coupon, async () => {}, EPromoCodeDeviceUseUpdateType.Add);
  }, [isDone]);

  return { ...validation, ...promoCode };
}

function useTip({ invoice, modifyInvoice }: InvoiceHolder) {
  const { addTipToInvoice, deleteTipFromInvoice } = useTipInvoiceHelpers();

  return {
    async updateInvoiceAddTip(tipAmount: number) {
      if (invoice) await modifyInvoice(() => addTipToInvoice(invoice, tipAmount));
    },
    async updateInvoiceRemoveTip() {
      if (invoice) await modifyInvoice(() => deleteTipFromInvoice(invoice));
    },
  };
}
