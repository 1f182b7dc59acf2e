import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ECodeType, type Invoice } from '@/common';
import {
  ErrorUtility,
  type MobileUser,
  useBrandingContext,
  useImpersonationModeHelpers,
  useModal,
  useOnChange,
  useUserImpersonation,
} from '@/core';
import { useUserActivity } from '@/features/activity/useUserActivity';
import type { WashCode } from '@/features/activity/WashCode';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import type { AddOn, WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { useLocationContext } from '@/features/locations/LocationContext';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import type { CheckoutRequest } from '@/features/wash-checkout/useCheckoutApi';
import { useCodeSite } from '@/features/wash-codes/useCodeSite';
import { useKeepCode } from '@/features/wash-codes/useKeepCode';
import { useSendWashCodeMessageSms } from './useSendWashCodeMessageSms';
import { useWashCodeData } from './useWashCodeData';

/** What the hosting screen knows of the code, and how the hosting app goes on from it. */
export interface CodeScreenInput {
  code: WashCode;
  /** The external id of the site that takes it. Where it is missing, that is the one where the app is. */
  siteId?: string | null;
  /** In dollars; 0 for none. Checkouts and activities count in cents. */
  tipAmount: number;
  addOns: AddOn[];
  /** The names of what was bought beside the wash. */
  services?: string[];
  vehicle?: GarageVehicle | null;
  /** The one that was paid for the wash. */
  invoice?: Invoice | null;
  userActivityId?: string | null;
  /** Whether the code was handed over instead of bought just now. */
  fromScannedCode: boolean;
  onWashComplete: (skipMarkActivityAsComplete: boolean) => unknown;
  /** Only for a code that the customer may give up. */
  onDiscardWash?: () => unknown;
  /** Shows its own failures, and leads to what the server answers. */
  initiateCheckoutAndNavigate: (request: CheckoutRequest) => Promise<unknown>;
  initiatingCheckout: boolean;
  /** While the wash is being completed. */
  loading: boolean;
  /** The customer whom the code is for. */
  currentUser?: MobileUser | null;
  hasFreeBonusWash: boolean;
}

export function useCodeScreen({ siteId, initiateCheckoutAndNavigate, initiatingCheckout, ...input }: CodeScreenInput) {
  const { code, vehicle, currentUser } = input;
  const { currentLocation } = useLocationContext();
  const { site, isHere, isZUDIntegration } = useCodeSite(siteId);
  const { washSelections, mergeWashSelections } = useGetWashContext();
  const { markActivityAsCompleted } = useUserActivity();
  const { confirm } = useModal();
  const { vacuumWashType, bonusWashType, isVacuumCode, isBonusCode } = useWashCodeData(code);

  useKeepCode();

  const getAnotherCode = (washType: WashTypeWithAddOns | undefined, codeExternalId: string, skipMarking = false) => {
    if (!currentLocation || !washType) return;
    // Nobody waits for it, and the request reports its failure.
    if (!skipMarking) markActivityAsCompleted(codeExternalId).catch(() => {});
    mergeWashSelections({ washType, addOns: [] });
    ErrorUtility.watchError(
      initiateCheckoutAndNavigate({
        locationExtId: currentLocation.external_id__c,
        washType,
        isRemoteWash: false,
        vehicleId: vehicle?.id ?? undefined,
        tunnelSessionId: null,
        hasAttachments: washSelections.hasAttachments,
      }),
    ).catch(() => {});
  };
  const isGetting = (washType?: WashTypeWithAddOns) =>
    initiatingCheckout && washType !== undefined && washSelections.washType?.id === washType.id;

  return {
    ...input,
    ...useTextedCode(code, currentUser),
    /** In the form that the site of the code reads. */
    codeType: site?.code_type__c ?? ECodeType.Text,
    /** For a code that is of no use where the app is. */
    otherSiteName: isHere ? undefined : site?.name,
    generatedCodeLoading: initiatingCheckout,
    isVacuumCode,
    isBonusCode,
    onUseVacuum: (codeExternalId: string) => getAnotherCode(vacuumWashType, codeExternalId),
    onBonusSelfServe(codeExternalId: string, skipMarkActivityAsComplete: boolean) {
      if (isZUDIntegration || skipMarkActivityAsComplete) return getAnotherCode(bonusWashType, codeExternalId, true);
      // Nothing here can tell whether the code was taken.
      confirm({
        headerText: 'Have you used this code?',
        message: 'The code of your bonus takes its place.',
        confirmText: 'Yes',
        onConfirm: () => getAnotherCode(bonusWashType, codeExternalId),
        cancelText: 'Not Yet',
      });
    },
    isVacuumCodeLoading: () => isGetting(vacuumWashType),
    isBonusCodeLoading: () => isGetting(bonusWashType),
  };
}

/** Sends the code to the customer's phone: at a press, and by itself where staff serve a customer and the tenant wants it. */
function useTextedCode(code: WashCode, customer?: MobileUser | null) {
  const { impersonatingUserId } = useUserImpersonation();
  const { isGuestMode } = useImpersonationModeHelpers();
  const { attendantModeConfiguration } = useBrandingContext();
  const isFocused = useIsFocused();
  const { sendWashCodeSms } = useSendWashCodeMessageSms();

  const [phoneNumber, setPhoneNumber] = useState((!isGuestMode && customer?.phone_number__c) || undefined);
  const [messageSending, setMessageSending] = useState<boolean>();

  const onSendCode = async (phone?: string) => {
    if (!phone) return;
    setMessageSending(true);
    await sendWashCodeSms(code, phone);
    setMessageSending(false);
    setPhoneNumber(phone);
  };

  const isServed = impersonatingUserId !== undefined && !isGuestMode;
  const sendsItself = isServed && attendantModeConfiguration?.auto_send_wash_code === true;
  useOnChange(() => {
    if (sendsItself && isFocused) onSendCode(phoneNumber);
  }, [sendsItself, code.external_id__c, phoneNumber]);

  return {
    /** The number that the code goes to, or went to last. */
    phoneNumber,
    setPhoneNumber,
    /** Nothing until a text is sent for the first time. */
    messageSending,
    onSendCode,
  };
}
