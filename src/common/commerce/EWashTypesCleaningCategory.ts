export enum EWashTypesCleaningCategory {
  Exterior = 'Exterior Cleaning',
  ExteriorAndInterior = 'Interior & Exterior Cleaning',
  Interior = 'Interior Cleaning',
  Detail = 'Detail Cleaning',
}
