import { type PropsWithChildren, use, useState } from 'react';
import { EEndpointType } from '@/common';
import { ApiContext, ErrorUtility, environment, useApi, useBrandingContext, useOnChange } from '@/core';
import { CardReaderRoot } from '@/sdk/card-reader';
import { forgetPaymentCustomer, PaymentsRoot } from '@/sdk/payments';
import { StripeContextProvider } from './StripeContext';

/** Lets everything below it take payments into the operator's account, by card form and by card reader. */
export function StripeProvider({ children }: PropsWithChildren) {
  const { info } = useBrandingContext();
  const { get } = useApi(EEndpointType.User, 'billing');
  const { stripe_public_key__c: brandingKey, stripe_account_id: accountId } = info ?? {};

  // The key stays in force when a later branding lacks it.
  const [publishableKey, setPublishableKey] = useState('');
  if (brandingKey && accountId && brandingKey !== publishableKey) setPublishableKey(brandingKey);

  // At a sign-out, and when staff serve the next customer. Guests share a user: whoever serves them says so.
  const { userKey } = use(ApiContext);
  useOnChange(() => ErrorUtility.watchError(forgetPaymentCustomer).catch(() => {}), [userKey]);

  const getConnectionToken = async () => {
    const answer = await get<{ secret?: string } | undefined>('get-terminal-token');
    return answer?.secret ?? '';
  };

  return (
    <PaymentsRoot
      publishableKey={publishableKey}
      accountId={accountId}
      merchantIdentifier={environment.applePay.merchantIdentifier}
    >
      <CardReaderRoot getConnectionToken={getConnectionToken}>
        <StripeContextProvider value={{}}>{children}</StripeContextProvider>
      </CardReaderRoot>
    </PaymentsRoot>
  );
}
