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
  const found = ACCOUNT_TYPES.find(account => account.id === id);
  if (!found) throw new Error(`Unknown account type ID: ${id}`);
  return found.type;
}

export function getAccountTypeIdFromType(type: string): EAccountTypeId {
  const found = ACCOUNT_TYPES.find(account => account.type === type);
  if (!found) throw new Error(`Unknown account type: ${type}`);
  return found.id;
}

const ACCOUNT_TYPES = [
  { id: EAccountTypeId.Standard, type: EAccountType.Standard },
  { id: EAccountTypeId.Fleet, type: EAccountType.Fleet },
  { id: EAccountTypeId.FleetPayPerWash, type: EAccountType.FleetPayPerWash },
  { id: EAccountTypeId.Employee, type: EAccountType.Employee },
];
