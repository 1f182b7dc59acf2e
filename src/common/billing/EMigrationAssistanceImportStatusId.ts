export enum EMigrationAssistanceImportStatusId {
  NotChecked = 1,
  Checked = 2,
}

export enum EMigrationAssistanceImportStatusLabel {
  NotChecked = 'Not Checked',
  Checked = 'Checked',
}
