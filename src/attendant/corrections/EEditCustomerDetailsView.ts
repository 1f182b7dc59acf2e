/** The steps of a correction. Which car is asked for twice: the way back depends on how one came there. */
export enum EEditCustomerDetailsView {
  CorrectCustomer,
  SelectCustomer,
  SelectVehicleCorrectCustomer,
  SelectVehicleIncorrectCustomer,
  AddNewVehicleCorrectCustomer,
  AddNewVehicleIncorrectCustomer,
  AddNewVehicleToGuest,
  ChangeUserToGuestEnterLicensePlate,
}

const View = EEditCustomerDetailsView;

/** From the first one the way back leads out. */
export const CORRECTION_VIEWS: Record<
  EEditCustomerDetailsView,
  { title: string; back: EEditCustomerDetailsView | undefined }
> = {
  [View.CorrectCustomer]: { title: 'Is this the correct customer?', back: undefined },
  [View.SelectCustomer]: { title: 'Customer', back: View.CorrectCustomer },
  [View.SelectVehicleCorrectCustomer]: { title: 'Vehicle', back: View.CorrectCustomer },
  [View.SelectVehicleIncorrectCustomer]: { title: 'Vehicle', back: View.SelectCustomer },
  [View.AddNewVehicleCorrectCustomer]: { title: 'Add New Vehicle', back: View.SelectVehicleCorrectCustomer },
  [View.AddNewVehicleIncorrectCustomer]: { title: 'Add New Vehicle', back: View.SelectVehicleIncorrectCustomer },
  [View.AddNewVehicleToGuest]: { title: 'Add New Vehicle', back: View.CorrectCustomer },
  [View.ChangeUserToGuestEnterLicensePlate]: { title: 'Vehicle', back: View.SelectCustomer },
};
