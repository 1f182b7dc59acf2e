import { EAuthRole } from '@/common';

/** Someone who can sign in. Sign-ups are added to the same list. */
export type SandboxPerson = {
  /** The platform's external id of the user, and the `sub` of their tokens. */
  userId: string;
  email: string;
  password: string;
  /** Staff who sign in with a PIN have one. */
  pin?: string;
  name: string;
  /** Ten digits. */
  phone?: string;
  groups: EAuthRole[];
  /** False until the mailed code of a sign-up was entered. */
  confirmed: boolean;
  /** The password came from customer service and must be replaced at the next sign-in. */
  mustChangePassword?: boolean;
};

export const SAMPLE_PASSWORD = 'Wash-1234';
/** Every texted or mailed code. */
export const SAMPLE_CODE = '123456';
/** Refused as the phone of a new customer: a line of an internet service, and one that the operator has blocked. */
export const SAMPLE_VOIP_PHONE = '6085550188';
export const SAMPLE_BLOCKED_PHONE = '6085550199';

export function createPeople(): SandboxPerson[] {
  return [
    person('new', 'Nora Newell', '6085550111'),
    person('member', 'Marcus Ember', '6085550122'),
    person('family', 'Fay Milligan', '6085550133'),
    person('attendant', 'Andy Tennant', '6085550144', { groups: [EAuthRole.Attendant], pin: '1234' }),
    person('lead', 'Leah Steward', '6085550155', { groups: [EAuthRole.SiteLead], pin: '2345' }),
    person('admin', 'Adam Minster', '6085550166', { groups: [EAuthRole.Admin], pin: '3456' }),
  ];
}

function person(key: string, name: string, phone: string, more?: Partial<SandboxPerson>): SandboxPerson {
  const email = `${key}@dunbrisk.test`;
  return { userId: `user-${key}`, email, password: SAMPLE_PASSWORD, name, phone, groups: [], confirmed: true, ...more };
}
