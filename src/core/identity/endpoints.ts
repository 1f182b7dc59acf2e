/** In the account header: the user's default account, whichever it is. */
export const USE_DEFAULT_ACCOUNT_HEADER = 'USE-DEFAULT-ACCOUNT';

export const ME_ENDPOINT = 'user/me-compressed';
export const FIND_BY_EMAIL_ENDPOINT = 'user/find-by-email-compressed';
export const UPDATE_CURRENT_USER_ENDPOINT = 'user/update-current-user-mobile';
export const CREATE_IDENTITY_ENDPOINT = 'user/create-mobile-user';
export const DELETE_USER_ENDPOINT = 'user-delete/delete';
export const CAN_DELETE_USER_ENDPOINT = 'user-delete/validate';
