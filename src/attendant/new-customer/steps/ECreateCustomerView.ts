export enum ECreateCustomerView {
  EditCustomerInfo = 'EDIT_CUSTOMER_INFO',
  SendText = 'SEND_TEXT',
  ViewCustomerInfo = 'VIEW_CUSTOMER_INFO',
  EditEmail = 'EDIT_EMAIL',
}
