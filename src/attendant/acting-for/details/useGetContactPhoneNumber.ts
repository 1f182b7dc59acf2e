import { useUserContextAttendantApp } from '@/attendant/acting-for/UserContextAttendantApp';
import { DynamicSql } from '@/common';
import { useDynamicApi, useFetchDataByKey } from '@/core';

interface ContactRow {
  contactPhoneNumbers?: { phone_number?: string | null }[] | null;
}

/** The main phone number of somebody without an account. The one of the guest is nobody's. */
export function useGetContactPhoneNumber(contactId?: string | null) {
  const { dynamic } = useDynamicApi();
  const { isGuest, impersonatedUserZudContext } = useUserContextAttendantApp();
  const guestContactId = isGuest ? impersonatedUserZudContext?.mobileUser.contact_id : undefined;
  const isOwn = !!contactId && contactId !== String(guestContactId);

  const { data, loading } = useFetchDataByKey(
    isOwn ? contactId : null,
    async id => (await dynamic<ContactRow>(queryPhone(id)))[0]?.contactPhoneNumbers?.[0]?.phone_number,
    { followsAccount: false },
  );
  return { phoneNumber: data ?? undefined, loadingContactPhoneNumber: loading };
}

function queryPhone(contactId: string) {
  return new DynamicSql('contact', contact =>
    contact
      .setColumns(['id'])
      .addCondition(contact.eq('id', contactId))
      .addJoin('contactPhoneNumbers', numbers =>
        numbers.setColumns(['phone_number']).addCondition(numbers.eq('is_primary', true)),
      )
      .setLimit(1),
  );
}
