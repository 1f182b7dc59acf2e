import type { UserLookupResult } from '@/attendant/lookup/UserLookupResult';
import { useFetchWhenTyped } from '@/attendant/lookup/useFetchWhenTyped';
import { useWithoutGuests } from '@/attendant/lookup/useWithoutGuests';
import { type DynamicQueryCondition, DynamicSql } from '@/common';
import { formatPhoneNumberNoHashesOrSpaces, useDynamicApi } from '@/core';

/** Looks for customers by their main phone number, else by name or e-mail address, once the typing pauses. */
export function useLookupUsers(search: string, isExact = false, waitMs = 1000) {
  const findUsers = useFindUsers();
  const { data, loading } = useFetchWhenTyped(search, text => findUsers(text, isExact), waitMs);
  return { users: data ?? undefined, loading };
}

/** The same as a question of its own. The users who stand for everybody aren't found. */
export function useFindUsers() {
  const { dynamic } = useDynamicApi();
  const withoutGuests = useWithoutGuests();

  return async (search: string, isExact: boolean) =>
    withoutGuests(await dynamic<UserRow>(describe(search, isExact))).map(toResult);
}

interface UserRow {
  external_id__c: string;
  contact: {
    name?: string | null;
    email?: string | null;
    contactPhoneNumbers?: { phone_number: string; is_primary: boolean }[] | null;
  };
}

function toResult({ external_id__c, contact }: UserRow): UserLookupResult {
  const phones = contact.contactPhoneNumbers ?? [];
  const phone = (phones.length === 1 ? phones[0] : phones.find(({ is_primary }) => is_primary))?.phone_number;
  return {
    external_id__c,
    name: contact.name ?? '',
    email__c: contact.email ?? '',
    phone_number__c: phone && formatPhoneNumberNoHashesOrSpaces(phone),
  };
}

function describe(search: string, isExact: boolean) {
  return new DynamicSql('users', users =>
    users
      .setAlias('users')
      .setColumns(['external_id__c'])
      .addJoin('contact', contact =>
        contact
          .setType('INNER')
          .setColumns(['name', 'email', 'is_deleted'])
          .addJoin('contactPhoneNumbers', phones =>
            phones.setColumns(['phone_number', 'is_primary']).addCondition(phones.eq('is_primary', true)),
          ),
      )
      .addCondition(users.and([matches(search, isExact), { left: IS_DELETED, operator: 'NE', right: true }]))
      .setOrderBys([{ column: 'name', alias: CONTACT, direction: 'ASC' }])
      .setLimit(10),
  );
}

function matches(search: string, isExact: boolean): DynamicQueryCondition {
  const operator = isExact ? ('EQ' as const) : ('LIKE' as const);
  const text = search.trim().toLowerCase();
  const digits = text.replace(/\D/g, '');

  if (/[a-z]/.test(text) || !digits) {
    const isIn = (column: string) => ({
      left: { column, alias: CONTACT, transforms: ['LOWERCASE' as const] },
      operator,
      right: text,
    });
    return { operator: 'OR', conditions: [isIn('name'), isIn('email')] };
  }
  return {
    operator: 'AND',
    conditions: [
      { left: { column: 'phone_number', alias: PHONES, transforms: ['STRIP_NON_NUMERIC'] }, operator, right: digits },
      { left: { column: 'is_primary', alias: PHONES }, operator: 'EQ', right: true },
    ],
  };
}

const CONTACT = 'users_contact';
const PHONES = 'users_contact_contactPhoneNumbers';
const IS_DELETED = { column: 'is_deleted', alias: CONTACT };
