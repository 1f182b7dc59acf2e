import { EEditCustomerDetailsView } from '@/attendant/corrections/EEditCustomerDetailsView';
import type { SessionUser, SessionVehicle } from '@/attendant/sessions/TunnelSession';
import { DynamicSql } from '@/common';
import { formatToPhone, useDynamicApi, useFetchDataByKey, useIsUserGuest } from '@/core';
import { ZudActionButtonList, ZudCard, ZudContainer, ZudLoadingIndicator, ZudText } from '@/ui';
import { useCorrectCustomerContext } from './CorrectCustomerContext';

interface CorrectCustomersProps {
  tunnelSessionUserData: SessionUser;
  tunnelSessionVehicleData: SessionVehicle;
  setCurrentView: (view: EEditCustomerDetailsView) => void;
}

/** Asks whether the car's visit has the right customer. */
export function EditCustomerDetailsCorrectCustomers({
  tunnelSessionUserData: { userId },
  tunnelSessionVehicleData: { vehicleId },
  setCurrentView,
}: CorrectCustomersProps) {
  const { setSelectedUser } = useCorrectCustomerContext();
  const isGuest = useIsUserGuest(userId);
  const { details, loading } = useCustomerDetails(userId);
  const { name, email, phone } = details;

  const keep = () => {
    setSelectedUser(
      {
        external_id__c: userId ?? '',
        name: name ?? '',
        email__c: email ?? '',
        phone_number__c: phone ?? '',
        phone_number_blocked: false,
        // The car stays this customer's for the visit, unless staff choose another one.
        vehicle_id: vehicleId ? Number(vehicleId) : undefined,
      },
      { hideGuestVehicle: true },
    );
    setCurrentView(
      isGuest || !userId
        ? EEditCustomerDetailsView.AddNewVehicleToGuest
        : EEditCustomerDetailsView.SelectVehicleCorrectCustomer,
    );
  };

  return (
    <ZudContainer gap={6}>
      {loading ? (
        <ZudContainer height={120}>
          <ZudLoadingIndicator size="lg" />
        </ZudContainer>
      ) : isGuest ? (
        <ZudText.BodyLg color="text" align="center">
          Guest Customer
        </ZudText.BodyLg>
      ) : (
        <ZudCard padding={4} gap={1}>
          <ZudText.BodyMd fontWeight="bold" color="text">
            {name || 'Guest Customer'}
          </ZudText.BodyMd>
          <ZudText.BodySm color="text">{email || 'No Email'}</ZudText.BodySm>
          <ZudText.BodySm color="text">{formatToPhone(phone) || 'No Phone Number'}</ZudText.BodySm>
        </ZudCard>
      )}
      <ZudActionButtonList
        flexDirection="row"
        actions={[
          {
            label: 'No',
            mode: 'secondary-action-outlined',
            onPress: () => setCurrentView(EEditCustomerDetailsView.SelectCustomer),
          },
          { label: 'Yes', mode: 'principal-action', onPress: keep },
        ]}
      />
    </ZudContainer>
  );
}

interface ContactRow {
  contact?: {
    name?: string | null;
    email?: string | null;
    contactPhoneNumbers?: { phone_number?: string | null }[] | null;
  } | null;
}

function useCustomerDetails(userId?: string | null) {
  const { dynamic } = useDynamicApi();
  const { data, loading } = useFetchDataByKey(userId || null, id => dynamic<ContactRow>(queryContact(id)), {
    followsAccount: false,
  });
  const { name, email, contactPhoneNumbers } = data?.[0]?.contact ?? {};
  return { details: { name, email, phone: contactPhoneNumbers?.[0]?.phone_number }, loading };
}

function queryContact(userId: string) {
  return new DynamicSql('users', users =>
    users
      .setColumns(['id'])
      .addJoin('contact', contact =>
        contact
          .setColumns(['name', 'email'])
          .addJoin('contactPhoneNumbers', numbers =>
            numbers.setColumns(['phone_number']).addCondition(numbers.eq('is_primary', true)),
          ),
      )
      .addCondition(users.eq('external_id__c', userId))
      .setLimit(1),
  );
}
