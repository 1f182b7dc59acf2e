export const COLLECT_CUSTOMER_INFORMATION =
  "Please collect the customer's information and we will notify customer support to manually complete the migration";
