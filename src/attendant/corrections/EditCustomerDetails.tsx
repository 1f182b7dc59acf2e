import { useState } from 'react';
import type { TunnelSession } from '@/attendant/sessions/TunnelSession';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import { useCorrectCustomerContext } from './customer/CorrectCustomerContext';
import { EditCustomerDetailsCorrectCustomers } from './customer/EditCustomerDetailsCorrectCustomers';
import { EditCustomerDetailsSelectCustomer } from './customer/EditCustomerDetailsSelectCustomer';
import { EEditCustomerDetailsView } from './EEditCustomerDetailsView';
import { EditCustomerDetailsAddNewVehicleToGuest } from './plate/EditCustomerDetailsAddNewVehicleToGuest';
import { EditCustomerDetailsChangeUserToGuestEnterLicensePlate } from './plate/EditCustomerDetailsChangeUserToGuestEnterLicensePlate';
import { EditCustomerDetailsAddNewVehicle } from './vehicle/EditCustomerDetailsAddNewVehicle';
import { EditCustomerDetailsSelectVehicle } from './vehicle/EditCustomerDetailsSelectVehicle';
import type { AddVehicleToCustomer } from './vehicle/useAddVehicleActionsCorrectSessionModal';

const View = EEditCustomerDetailsView;

interface EditCustomerDetailsProps {
  tunnelSession: TunnelSession;
  currentView: EEditCustomerDetailsView;
  setCurrentView: (view: EEditCustomerDetailsView) => void;
  onTransactionFinished: () => Promise<void>;
  addVehicleLicensePlateOnly: AddVehicleToCustomer;
}

/** The step of a correction that is due. */
export function EditCustomerDetails({
  tunnelSession: { sessionData, userData, vehicleData },
  currentView,
  setCurrentView,
  onTransactionFinished,
  addVehicleLicensePlateOnly,
}: EditCustomerDetailsProps) {
  const { selectedUser } = useCorrectCustomerContext();
  const [searchText, setSearchText] = useState<string>();
  const session = { tunnelSessionId: sessionData.id, tunnelSessionVehicleData: vehicleData, onTransactionFinished };

  const renderVehicles = (addView: EEditCustomerDetailsView) =>
    selectedUser ? (
      <EditCustomerDetailsSelectVehicle
        {...session}
        selectedUser={selectedUser}
        onClickAddNewVehicle={() => setCurrentView(addView)}
      />
    ) : (
      <SomethingWentWrongScreen customText="There must be a selected user" />
    );

  switch (currentView) {
    case View.CorrectCustomer:
      return (
        <EditCustomerDetailsCorrectCustomers
          tunnelSessionUserData={userData}
          tunnelSessionVehicleData={vehicleData}
          setCurrentView={setCurrentView}
        />
      );
    case View.SelectCustomer:
      return (
        <EditCustomerDetailsSelectCustomer
          setCurrentView={setCurrentView}
          defaultMemberEmailNameOrPhone={searchText}
          setUserInfoSearchValueOnUnMount={({ userInfo }) => setSearchText(userInfo)}
        />
      );
    case View.SelectVehicleCorrectCustomer:
      return renderVehicles(View.AddNewVehicleCorrectCustomer);
    case View.SelectVehicleIncorrectCustomer:
      return renderVehicles(View.AddNewVehicleIncorrectCustomer);
    case View.AddNewVehicleCorrectCustomer:
    case View.AddNewVehicleIncorrectCustomer:
      return <EditCustomerDetailsAddNewVehicle {...session} addVehicleLicensePlateOnly={addVehicleLicensePlateOnly} />;
    case View.AddNewVehicleToGuest:
      return <EditCustomerDetailsAddNewVehicleToGuest {...session} />;
    case View.ChangeUserToGuestEnterLicensePlate:
      return <EditCustomerDetailsChangeUserToGuestEnterLicensePlate {...session} />;
  }
}
