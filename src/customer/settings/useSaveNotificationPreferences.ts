import { use, useRef, useState } from 'react';
import { AuthContext, type MobileUser, useErrorHandler } from '@/core';
import { useUserContext } from '@/customer/user/UserContext';

/** By the names of the user record's fields. */
export type NotificationPreference =
  | 'receive_account_texts'
  | 'receive_account_emails'
  | 'receive_subscription_receipt_emails'
  | 'receive_promotion_texts'
  | 'receive_promotion_emails';

interface PreferenceChange {
  key: NotificationPreference;
  value: boolean;
}

/** A preference shows its new value at once, and the old one again when it could not be saved. */
export function useSaveNotificationPreferences(user: MobileUser) {
  const { updateUserInfo } = useUserContext();
  const { rememberSignIn } = use(AuthContext);
  const handleError = useErrorHandler();
  const [unsaved, setUnsaved] = useState<PreferenceChange[]>([]);
  const lastSave = useRef(Promise.resolve());

  return {
    isOn: (key: NotificationPreference) => unsaved.findLast(change => change.key === key)?.value ?? user[key] ?? false,

    saveUserPreference(change: PreferenceChange) {
      const { key, value } = change;
      const isSameSignIn = rememberSignIn();
      setUnsaved(changes => [...changes, change]);
      // One after the other: each answer is the whole record, and an earlier one would undo a later change.
      lastSave.current = lastSave.current
        .then(async () => {
          if (isSameSignIn()) await updateUserInfo({ [key]: value });
        })
        .catch(error => handleError(error, 'We could not save your choice. Please try again.'))
        .then(() => setUnsaved(changes => changes.filter(other => other !== change)));
      return lastSave.current;
    },
  };
}
