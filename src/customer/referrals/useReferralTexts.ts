import { EConfigurableText, getProperArticle } from '@/common';
import { useBrandingContext, useConfigurableText } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';
import { formatPrice } from '@/features/plans/picker/formatPrice';

/** What the customer reads, and sends to friends, about bringing them here. */
export function useReferralTexts() {
  const { info } = useBrandingContext();
  const { currentMobileUser } = useUserContext();
  const text = useConfigurableText();

  const code = currentMobileUser.referral_code__c ?? '';
  const discount = info?.referral_discount__c ? formatPrice(info.referral_discount__c) : '0';
  const membership = info?.name ? `${getProperArticle(info.name)} ${info.name} Membership` : 'a membership';
  const fillIn = (template: string) =>
    template
      .replace('[ReferralDiscount]', () => discount)
      .replace('[MembershipName]', () => membership)
      .replace('[ReferralCode]', () => code);

  return {
    code,
    discount,
    title: text(EConfigurableText.TellAFriendTitle, 'You save, they save!', 'mayBeEmpty'),
    description: fillIn(
      text(
        EConfigurableText.TellAFriendDescription,
        'Get a $[ReferralDiscount] credit on your next bill when you get a friend to sign up for [MembershipName]!',
        'mayBeEmpty',
      ),
    ),
    copyLabel: text(EConfigurableText.TellAFriendButton, 'Copy Code'),
    activityLabel: text(EConfigurableText.TellAFriendReferralActivityDetails, 'Referral Activity'),
    message: fillIn(text(EConfigurableText.ReferralTemplateBody)),
    subject: fillIn(text(EConfigurableText.ReferralTemplateEmailSubject)) || undefined,
  };
}
