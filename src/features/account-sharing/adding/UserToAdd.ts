/** Somebody with whom the account is to be shared. */
export interface UserToAdd {
  name: string;
  email: string;
}
