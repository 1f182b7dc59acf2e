/** An e-mail as part of a storage key, which may hold few signs. */
export const normalizeEmail = (email: string) => email.replace(/[^\w.-]/g, '').toLowerCase();
