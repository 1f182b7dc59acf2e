import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { useReplaceUrlGlobal } from './useReplaceUrlGlobal';

/** Fills the holder of the account that is shown into a web address. */
export function useReplaceUrlCustomer() {
  const { external_id__c, email__c, phone_number__c } = useAccountsContext().accountContext.userPrimary.mobileUser;
  return useReplaceUrlGlobal({ userId: external_id__c, email: email__c, phoneNumber: phone_number__c });
}
