import { namesake } from '@/common/lists/namesake';

export enum EKioskTypeId {
  Automatic = 1,
  SelfService = 2,
  CashMachine = 3,
  Tunnel = 4,
  LoadingStation = 5,
  Display = 6,
}

export enum EKioskTypeLabel {
  Automatic = 'Automatic',
  SelfService = 'Self Service',
  CashMachine = 'Cash Machine',
  Tunnel = 'Tunnel',
  LoadingStation = 'Loading Station',
  Display = 'Display',
}

export const mapKioskTypeIdToLabel = (id: unknown) => namesake(EKioskTypeId, EKioskTypeLabel, id);

export const mapKioskTypeLabelToId = (label: unknown) => namesake(EKioskTypeLabel, EKioskTypeId, label);
