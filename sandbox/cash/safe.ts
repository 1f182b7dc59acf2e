import type { SandboxData } from '@sandbox/data/createData';
import { found } from '@sandbox/resources/Refusal';
import type { CashHolder } from './cashMovements';

export function getSafe({ cashSafes }: SandboxData, locationId: string): CashHolder {
  const safe = cashSafes.find(({ location_id }) => location_id === locationId);
  return `${found(safe, 'NOT_FOUND', `There is no safe at ${locationId}.`).cash_source_id}`;
}

export function getSafeOfSource({ cashSafes }: SandboxData, sourceId: number): CashHolder {
  const safe = cashSafes.find(({ cash_source_id }) => cash_source_id === sourceId);
  return `${found(safe, 'NOT_FOUND', `There is no safe with the source ${sourceId}.`).cash_source_id}`;
}
