import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { EEndpointType, useApi } from '@/core';
import { goBackToPreviousStack, useAction } from '@/ui';
import type { CustomerDetails } from './CustomerDetails';
import { useMigrateMemberLiveLookupAccountSearchStatusModal } from './useMigrateMemberLiveLookupAccountSearchStatusModal';

/** What happens while a site's earlier point-of-sale system is searched, and how support hears of a vain search. */
export function useMigrateMemberLiveLookup() {
  const { post } = useApi(EEndpointType.User, 'migration-assistance-needed');
  const navigation = useNavigation();
  const { showMessageSentView, ...status } = useMigrateMemberLiveLookupAccountSearchStatusModal();
  const [showSearchFindAccountModal, setShowSearchFindAccountModal] = useState(false);

  const notice = useAction(
    async (
      customer: CustomerDetails,
      locationId?: string,
      licensePlateState?: string | null,
      licensePlateNumber?: string | null,
      rfid?: string | null,
    ) => {
      await post('update-log-user-info', {
        locationId: locationId || undefined,
        licensePlateState: licensePlateState || undefined,
        licensePlateNumber: licensePlateNumber || undefined,
        rfid: rfid || undefined,
        name: customer.customer_name,
        email: customer.customer_email,
        phoneNumber: customer.customer_phone_number,
      });
      showMessageSentView();
    },
    'Failed to notify support',
  );

  return {
    ...status,
    showSearchFindAccountModal,
    setShowSearchFindAccountModal,
    notifySupportLoading: notice.isBusy,
    onPressNotifySupportCustomerDetailsView: notice.run,
    onExit: () => goBackToPreviousStack(navigation),
  };
}
