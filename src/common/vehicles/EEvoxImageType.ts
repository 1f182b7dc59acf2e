/** The views of a vehicle in the pictures that come with its colour (`image_type_id`). */
export enum EEvoxImageType {
  Side = 1,
  ThreeQuarter = 2,
}
