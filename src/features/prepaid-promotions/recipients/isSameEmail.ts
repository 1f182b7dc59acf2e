/** Whether an address is that of the user. */
export function isSameEmail(email: string, userEmail: string | null | undefined) {
  return !!userEmail && email.trim().toLowerCase() === userEmail.trim().toLowerCase();
}
