import { compactPlate } from '@/common';
import { useOnChange } from '@/core';
import { type MemberLookupListProps, MemberLookupSearchResults } from './MemberLookupSearchResults';
import {
  useField,
  useLookupUserFromRFID,
  useLookupUserFromUserInfo,
  useLookupUserFromVin,
  useLookupUsersFromLicensePlate,
} from './useMemberLookups';

export function MemberLookUpUserInfoResults(props: MemberLookupListProps) {
  return (
    <MemberLookupSearchResults
      {...props}
      {...useLookupUserFromUserInfo()}
      getKey={({ external_id__c }) => external_id__c}
    />
  );
}

/** The car with exactly that plate comes first. Whoever keeps a choice has made it with that. */
export function MemberLookUpLicensePlateResults(props: MemberLookupListProps) {
  const { selectedMember, setSelectedMember, onSelectMember } = props;
  const number = compactPlate(useField('licensePlateNumber'));
  const state = useField('licensePlateState');
  const { users, ...lookup } = useLookupUsersFromLicensePlate(number, state);
  const exact = users?.find(
    ({ license_plate_number, license_plate_state }) => license_plate_number === number && license_plate_state === state,
  );
  const ordered = exact ? [exact, ...(users ?? []).filter(member => member !== exact)] : users;

  useOnChange(() => {
    if (!setSelectedMember) return;
    const chosen = exact?.phone_number_blocked ? undefined : exact;
    if (chosen !== selectedMember) setSelectedMember(chosen);
    if (chosen) onSelectMember(chosen);
  }, [users, number, state]);

  return <MemberLookupSearchResults {...props} {...lookup} users={ordered} />;
}

export function MemberLookupVinResults(props: MemberLookupListProps) {
  return <MemberLookupSearchResults {...props} {...useLookupUserFromVin()} showVinNumber />;
}

export function MemberLookupRfidResults(props: MemberLookupListProps) {
  return <MemberLookupSearchResults {...props} {...useLookupUserFromRFID()} showRfidNumber />;
}
