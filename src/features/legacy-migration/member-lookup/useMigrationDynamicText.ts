import { EConfigurableText } from '@/common';
import { useBrandingContext, useConfigurableText, useUserImpersonation } from '@/core';

/** The tenant's words on the way to an earlier plan. Staff who act for a customer read other ones in some places. */
export function useMigrationDynamicText() {
  const text = useConfigurableText();
  const { info } = useBrandingContext();
  const { impersonatingUserId } = useUserImpersonation();
  const choose = (own: TextWithDefault, forCustomer: TextWithDefault, emptiness?: 'mayBeEmpty') =>
    text(...(impersonatingUserId ? forCustomer : own), emptiness);

  return {
    POS_MIGRATION_RFID_NAME: text(EConfigurableText.PosMigrationRfidName, 'RFID Number'),
    POS_MIGRATION_EXISTING_MEMBER_QUESTIONS: choose(
      [EConfigurableText.PosMigrationExistingMemberQuestions, 'Do you have an existing membership to migrate?'],
      [
        EConfigurableText.PosMigrationAttendantModeExistingMemberQuestions,
        'Does the customer have an existing membership to migrate?',
      ],
    ).replaceAll('[Business Name]', () => info?.name ?? ''),
    POS_MIGRATION_LOOKUP_MEMBERSHIP_HEADER: choose(
      [EConfigurableText.PosMigrationLookupMembershipHeader, 'Find Your Plan'],
      [EConfigurableText.PosMigrationAttendantModeLookupMembershipHeader, 'Find the Plan'],
      'mayBeEmpty',
    ),
    POS_MIGRATION_LOOKUP_MEMBERSHIP_SUB_HEADER_MULTI: choose(
      [EConfigurableText.PosMigrationLookupMembershipSubHeaderMulti, 'How would you like to search for your account?'],
      [
        EConfigurableText.PosMigrationAttendantModeLookupMembershipSubHeaderMulti,
        "How would you like to search for the customer's account?",
      ],
      'mayBeEmpty',
    ),
    POS_MIGRATION_LOOKUP_MEMBERSHIP_SUB_HEADER_SINGLE: choose(
      [EConfigurableText.PosMigrationLookupMembershipSubHeaderSingle, 'Please search for your account.'],
      [
        EConfigurableText.PosMigrationAttendantModeLookupMembershipSubHeaderSingle,
        "Please search for the customer's account.",
      ],
      'mayBeEmpty',
    ),
    POS_MIGRATION_INACTIVE_PLAN_ERROR: text(
      EConfigurableText.PosMigrationInactivePlanError,
      'This plan is no longer sold. Please choose a new one.',
    ),
    POS_MIGRATION_UNKNOWN_PLAN_ERROR: text(
      EConfigurableText.PosMigrationUnknownPlanError,
      'We could not find out what this plan costs. Please contact us.',
    ),
    POS_MIGRATION_MEMBERSHIP_NOT_FOUND_ERROR: text(
      EConfigurableText.PosMigrationMembershipNotFoundError,
      'We could not find this plan.',
    ),
    POS_MIGRATION_MEMBERSHIP_CANCELED_ERROR: text(
      EConfigurableText.PosMigrationMembershipCancelledError,
      'This plan was cancelled. Please choose a new one.',
    ),
  };
}

type TextWithDefault = [name: EConfigurableText, fallback: string];
