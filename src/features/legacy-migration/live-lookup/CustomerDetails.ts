/** How support can reach a customer, as the form's fields are named. */
export interface CustomerDetails {
  customer_name: string;
  customer_phone_number: string;
  customer_email: string;
}
