import { namesake } from '@/common/lists/namesake';

export enum EAccountTypeId {
  Standard = 1,
  Fleet = 2,
  FleetPayPerWash = 3,
  Employee = 4,
}

export enum EAccountType {
  Standard = 'Standard',
  Fleet = 'Fleet',
  FleetPayPerWash = 'Fleet Pay Per Wash',
  Employee = 'Employee',
}

export function getAccountTypeFromId(id: number): EAccountType {
  const type = namesake(EAccountTypeId, EAccountType, id);
  if (!type) throw new Error(`Unknown account type ID: ${id}`);
  return type;
}

export function getAccountTypeIdFromType(type: string): EAccountTypeId {
  const id = namesake(EAccountType, EAccountTypeId, type);
  if (!id) throw new Error(`Unknown account type: ${type}`);
  return id;
}
