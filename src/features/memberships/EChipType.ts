export enum EChipType {
  Member = 'Member',
  NonMember = 'NonMember',
  Paused = 'Paused',
}
