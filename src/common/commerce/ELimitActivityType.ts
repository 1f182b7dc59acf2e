export enum ELimitActivityType {
  PerAccount = 'PerAccount',
  PerApproach = 'PerApproach',
  PerWash = 'PerWash',
}
