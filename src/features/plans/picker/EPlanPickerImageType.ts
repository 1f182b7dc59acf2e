/** For whom the picture of a plan was drawn. */
export enum EPlanPickerImageType {
  EndUser,
  AttendantMode,
}
