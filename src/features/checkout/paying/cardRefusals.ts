/** What a customer reads when their card is refused, by the payment provider's error code or decline code. */
const MESSAGES: Record<string, string[]> = {
  "Your payment couldn't be processed. Please try again or use a different card.": [
    'authentication_required',
    'approve_with_id',
  ],
  'Your card was declined. Please contact your card issuer for more information.': ['call_issuer'],
  'Your card does not support this type of purchase. Please use a different card.': ['card_not_supported'],
  'Your card has exceeded its limit. Please use a different card or contact your card issuer.': [
    'card_velocity_exceeded',
    'withdrawal_count_limit_exceeded',
  ],
  'Your card does not support the selected currency. Please choose a different card.': ['currency_not_supported'],
  'Your card was declined. Please try another payment method or contact your card issuer.': [
    'do_not_honor',
    'no_action_taken',
    'revocation_of_all_authorizations',
    'revocation_of_authorization',
    'security_violation',
    'service_not_allowed',
    'stop_payment_order',
    'transaction_not_allowed',
  ],
  'Your card was declined. Please use a different payment method.': ['do_not_try_again'],
  'A similar transaction was recently submitted. Please verify your transactions or try again later.': [
    'duplicate_transaction',
  ],
  'Your card has expired. Please use a different card.': ['expired_card'],
  "Your payment couldn't be processed at this time.": ['fraudulent', 'merchant_blacklist'],
  "Your payment couldn't be processed. Please try another card or contact your card issuer.": ['generic_decline'],
  'The card number entered is incorrect. Please correct and try again.': ['incorrect_number', 'invalid_number'],
  'The CVC code is incorrect. Please correct and try again.': ['incorrect_cvc', 'invalid_cvc'],
  'The PIN entered is incorrect. Please try again.': ['incorrect_pin', 'invalid_pin'],
  'The billing postal code is incorrect. Please correct and try again.': ['incorrect_zip'],
  'There are insufficient funds in your account. Please use a different card or payment method.': [
    'insufficient_funds',
  ],
  'Your card or account is invalid. Please use a different payment method.': ['invalid_account'],
  'The payment amount is invalid. Please verify and try again.': ['invalid_amount'],
  'The expiration month is invalid. Please correct and try again.': ['invalid_expiry_month'],
  'The expiration year is invalid. Please correct and try again.': ['invalid_expiry_year'],
  "We couldn't complete your payment. Please try again later.": ['issuer_not_available'],
  "Your payment couldn't be processed. Please use a different card.": ['lost_card', 'stolen_card'],
  'Your card or account appears to be invalid. Please use a different payment method.': [
    'new_account_information_available',
  ],
  "This payment isn't permitted. Please use a different card or payment method.": ['not_permitted'],
  'Please enter your PIN to complete the payment.': ['offline_pin_required', 'online_or_offline_pin_required'],
  'Your card cannot be used for this payment. Please use a different card.': ['pickup_card', 'restricted_card'],
  'PIN tries exceeded. Please use a different card or payment method.': ['pin_try_exceeded'],
  'An error occurred during payment processing. Please try again.': ['processing_error'],
  'Please try your payment again.': ['reenter_transaction'],
  'Test mode is active. Please use a valid card for this transaction.': ['testmode_decline'],
  'Your card was declined. Please try again later or use a different payment method.': ['try_again_later'],
  'A Stripe Terminal payment was declined. Please try again or use a different payment method.': [
    'PAYMENT_ERROR.DECLINED_BY_STRIPE_API',
    'DeclinedByStripeAPI',
  ],
};

const BY_CODE = new Map(Object.entries(MESSAGES).flatMap(([message, codes]) => codes.map(code => [code, message])));

export function getCardRefusalMessage(code: string | null | undefined) {
  return code ? BY_CODE.get(code) : undefined;
}
