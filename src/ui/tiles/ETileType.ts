export enum ETileType {
  MediumSquare = 0,
  MediumRectangle = 1,
  LargeRectangle = 2,
  ExtraLargeRectangle = 3,
}
