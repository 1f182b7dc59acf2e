interface AddressValues {
  userId?: string | null;
  email?: string | null;
  phoneNumber?: string | null;
}

/** Gives what fills a user into a web address of the tenant's, at "[userId]", "[email]" and "[phoneNumber]". */
export function useReplaceUrlGlobal({ userId, email, phoneNumber }: AddressValues) {
  return (address: string) => {
    const withUserId = fill(address, '[userId]', userId);
    const withEmail = fill(withUserId, '[email]', email);
    return fill(withEmail, '[phoneNumber]', phoneNumber);
  };
}

/** A placeholder without a value stays. */
function fill(address: string, placeholder: string, value?: string | null) {
  return value ? address.replace(placeholder, () => encode(value)) : address;
}

/** Nothing in a value can change the rest of the address. Tenants' pages want the "@" as it is. */
function encode(value: string) {
  return encodeURIComponent(value).replaceAll('%40', '@');
}
