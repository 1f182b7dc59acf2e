/** What an employee clocks in or out of. */
export enum EEmployeeLaborPunchTypeKey {
  InDay = 1,
  OutDay = 2,
  InLunch = 3,
  OutLunch = 4,
  InBreak = 5,
  OutBreak = 6,
  InTransfer = 7,
  OutTransfer = 8,
  HumanResources = 9,
  Unknown = 10,
}

export enum EEmployeeLaborPunchTypeLabel {
  InDay = 'In Day',
  OutDay = 'Out Day',
  InLunch = 'In Lunch',
  OutLunch = 'Out Lunch',
  InBreak = 'In Break',
  OutBreak = 'Out Break',
  InTransfer = 'In Transfer',
  OutTransfer = 'Out Transfer',
  HumanResources = 'Human Resources',
  Unknown = 'Unknown',
}

export const EMPLOYEE_LABOR_PUNCH_TYPE_MAPPING: Record<EEmployeeLaborPunchTypeKey, EEmployeeLaborPunchTypeLabel> = {
  [EEmployeeLaborPunchTypeKey.InDay]: EEmployeeLaborPunchTypeLabel.InDay,
  [EEmployeeLaborPunchTypeKey.OutDay]: EEmployeeLaborPunchTypeLabel.OutDay,
  [EEmployeeLaborPunchTypeKey.InLunch]: EEmployeeLaborPunchTypeLabel.InLunch,
  [EEmployeeLaborPunchTypeKey.OutLunch]: EEmployeeLaborPunchTypeLabel.OutLunch,
  [EEmployeeLaborPunchTypeKey.InBreak]: EEmployeeLaborPunchTypeLabel.InBreak,
  [EEmployeeLaborPunchTypeKey.OutBreak]: EEmployeeLaborPunchTypeLabel.OutBreak,
  [EEmployeeLaborPunchTypeKey.InTransfer]: EEmployeeLaborPunchTypeLabel.InTransfer,
  [EEmployeeLaborPunchTypeKey.OutTransfer]: EEmployeeLaborPunchTypeLabel.OutTransfer,
  [EEmployeeLaborPunchTypeKey.HumanResources]: EEmployeeLaborPunchTypeLabel.HumanResources,
  [EEmployeeLaborPunchTypeKey.Unknown]: EEmployeeLaborPunchTypeLabel.Unknown,
};

export enum EEmployeePayTypeKey {
  Hourly = 1,
  Salary = 2,
}

export enum EEmployeePayTypeLabel {
  Hourly = 'Hourly',
  Salary = 'Salary',
}

export const EMPLOYEE_PAY_TYPE_MAPPING: Record<EEmployeePayTypeKey, EEmployeePayTypeLabel> = {
  [EEmployeePayTypeKey.Hourly]: EEmployeePayTypeLabel.Hourly,
  [EEmployeePayTypeKey.Salary]: EEmployeePayTypeLabel.Salary,
};

export enum EEmployeeSyncStatus {
  Completed = 'COMPLETED',
  Processing = 'PROCESSING',
  Error = 'ERROR',
}
