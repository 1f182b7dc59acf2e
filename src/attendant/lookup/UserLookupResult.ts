/** A customer whom staff have found. What a row says of a vehicle depends on what was looked for. */
export interface UserLookupResult {
  external_id__c: string;
  name?: string | null;
  email__c?: string | null;
  phone_number__c?: string | null;
  /** Nobody sells to the owner of such a phone. */
  phone_number_blocked?: boolean | null;
  account_id?: string | null;
  vehicle_id?: number | null;
  license_plate_state?: string | null;
  license_plate_number?: string | null;
  vehicle_vin?: string | null;
  vehicle_rfid?: string | null;
}
