/** A gift card's code as the server knows it, however it was typed or scanned. */
export const toGiftCardCode = (text: string) => text.trim().toUpperCase();
