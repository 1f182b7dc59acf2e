export enum EKioskVoltageInputType {
  WASH_IN_USE = 'WASH_IN_USE',
  FAULT_SIGNAL = 'FAULT_SIGNAL',
}
