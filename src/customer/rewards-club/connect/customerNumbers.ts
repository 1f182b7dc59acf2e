/** Whether a typed text stands for a number. One of zeros only doesn't. */
export const readsAsNumber = (text: string) => Boolean(Number(text));

export const INVALID_LENGTH = 'Invalid length';

const PHONE_LENGTH = 10;
const CARD_LENGTH = 16;

export const isPhoneNumber = (customerNumber: string) => customerNumber.length === PHONE_LENGTH;
export const isCardNumber = (text: string) => readsAsNumber(text) && text.length === CARD_LENGTH;

/** The club knows its customers by their phone and by their card. */
export const isCustomerNumber = (text: string) => isCardNumber(text) || (readsAsNumber(text) && isPhoneNumber(text));
