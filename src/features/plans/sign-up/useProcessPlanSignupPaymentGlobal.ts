import { useRef } from 'react';
import {
  calculateHasJoined,
  calculateIsPastDue,
  EAccountApproach,
  EConfigurableText,
  isPrepaidTermPlanChangeRestricted,
} from '@/common';
import { delayRestart, useConfigurableText, useModal } from '@/core';
import { goOn } from '@/features/checkout/paying/goOn';
import { PAST_DUE_ERROR, PAYMENT_ERROR, VEHICLE_ERROR } from '@/features/checkout/paying/paymentErrors';
import { useClosestLocation } from '@/features/locations/useClosestLocation';
import { OtherPlanError } from '@/features/memberships/OtherPlanError';
import { EPaymentSheetStatus } from '@/features/payment-methods/EPaymentSheetStatus';
import { ESetupIntentStrategy } from '@/features/payment-methods/ESetupIntentStrategy';
import { usePaymentMethodsContext } from '@/features/payment-methods/PaymentMethodsContext';
import { useSetupIntents } from '@/features/payment-methods/useSetupIntents';
import { useProductsContext } from '@/features/products/ProductsContext';
import type { PlanPaymentSetup, PlanPurchase, ProcessPayment, ProcessPaymentOptions } from './ProcessPayment';
import { FLEET_PLAN_TEXT, SINGLE_PLAN_TEXT } from './plansOfSupport';
import { useChangePlan } from './useChangePlan';
import { useFixedPricePromoRemovalWarning } from './useFixedPricePromoRemovalWarning';
import { useJoinPlan } from './useJoinPlan';
import { useShowPlanPaymentFailure } from './useShowPlanPaymentFailure';

/** Joins a plan, or moves a membership to another. */
export function useProcessPlanSignupPaymentGlobal(setup: PlanPaymentSetup): { processPayment: ProcessPayment } {
  const { existingSubscription, memberPriceId, memberDatabasePriceId, handleActionCancel } = setup;
  const { showError, actionComplete, close } = useModal();
  const text = useConfigurableText();
  const { closest_location_external_id } = useClosestLocation();
  const { findPriceById } = useProductsContext();
  const { defaultPaymentMethod } = usePaymentMethodsContext();
  const { openSetupIntentPaymentSheet } = useSetupIntents();
  const confirmPromoRemoval = useFixedPricePromoRemovalWarning(existingSubscription);
  const showFailure = useShowPlanPaymentFailure();
  const joinPlan = useJoinPlan(setup);
  const changePlan = useChangePlan(setup);
  const isRunning = useRef(false);

  /** Tells whether there is a card to charge. What went wrong with it is shown. */
  const collectCard = async () => {
    const { status } = await openSetupIntentPaymentSheet({
      strategy: ESetupIntentStrategy.Stripe,
      immediateRefresh: false,
    });
    if (status === EPaymentSheetStatus.Canceled) close();
    return status === EPaymentSheetStatus.Paid;
  };

  const pay = async (purchase: PlanPurchase, { showSuccessModal, collectCardFirst }: ProcessPaymentOptions) => {
    const closeThen = (action?: () => unknown) => () => {
      close();
      action?.();
    };
    actionComplete({
      submitting: true,
      successAction: close,
      errorAction: closeThen(handleActionCancel),
      successTextButton: text(EConfigurableText.NewMemberModalButton, 'Close'),
      defaultErrorText: PAYMENT_ERROR,
    });
    if (collectCardFirst && !defaultPaymentMethod && !(await collectCard())) return undefined;

    if (!calculateHasJoined(existingSubscription)) return joinPlan(purchase, showSuccessModal);

    const currentPriceId = memberDatabasePriceId ?? memberPriceId;
    const isOtherPlan = purchase.priceId !== currentPriceId;
    if (isOtherPlan && isPrepaidTermPlanChangeRestricted(findPriceById(currentPriceId))) {
      showError('This membership cannot be changed to a different plan.');
      return undefined;
    }
    return changePlan(purchase, showSuccessModal);
  };

  const processPayment: ProcessPayment = async (purchase, options = {}) => {
    const refusal = getRefusal(setup, closest_location_external_id);
    if (refusal) {
      showError(refusal);
      return undefined;
    }
    if (!options.skipPromoWarning && !(await confirmPromoRemoval(findPriceById(purchase.priceId)))) return undefined;

    // State would come too late for a second press in the same frame.
    if (isRunning.current) return undefined;
    isRunning.current = true;
    return delayRestart(pay(purchase, options))
      .catch(async error => {
        // The next attempt changes the membership that has turned up, and shows what that costs.
        if (error instanceof OtherPlanError) await goOn(setup.refresh);
        return showFailure(error);
      })
      .finally(() => {
        isRunning.current = false;
      });
  };

  return { processPayment };
}

function getRefusal(
  { accountApproach, existingSubscription, hasFleetPlan, vehicleId }: PlanPaymentSetup,
  siteId?: string | null,
) {
  if (hasFleetPlan) return FLEET_PLAN_TEXT;
  if (accountApproach === EAccountApproach.ChargePerVehicleSingle) return SINGLE_PLAN_TEXT;
  if (calculateIsPastDue(existingSubscription)) return PAST_DUE_ERROR;
  if (!siteId) return 'We are unable to determine your location. Please try again.';
  if (accountApproach === EAccountApproach.ChargePerVehicleMulti && !vehicleId) return VEHICLE_ERROR;
  return undefined;
}
