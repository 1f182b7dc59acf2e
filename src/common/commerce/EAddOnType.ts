export enum EAddOnType {
  // The only one whose second word is not capitalised.
  WashUpgrade = 'Wash upgrade',
  AdditionalService = 'Additional Service',
  AdditionalItem = 'Additional Item',
  InteriorService = 'Interior Service',
  AdditionalWash = 'Additional Wash',
  DetailService = 'Detail Service',
}
