import { useContext } from 'react';
import { EEndpointType } from '@/common';
import {
  ApiContext,
  type MobileUser,
  UPDATE_CURRENT_USER_ENDPOINT,
  USE_DEFAULT_ACCOUNT_HEADER,
  useModal,
} from '@/core';

/** Notes that a new customer wants no marketing texts, since their creation can't take that. Never fails: staff are told. */
export function useRefusePromotionTexts() {
  const { post } = useContext(ApiContext);
  const { showError } = useModal();

  return ({ external_id__c, email__c }: MobileUser) => {
    const options = { overrideImpersonateUserId: external_id__c, overrideAccountIdHeader: USE_DEFAULT_ACCOUNT_HEADER };
    const send = () =>
      post<unknown>(EEndpointType.Public, UPDATE_CURRENT_USER_ENDPOINT, { receive_promotion_texts: false }, options);

    return send()
      .catch(send)
      .catch(() =>
        showError(
          `We were unable to note that ${email__c} wants no marketing texts. They can reply STOP to the first one.`,
        ),
      );
  };
}
