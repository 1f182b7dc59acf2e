export enum EDealCategory {
  Events = 'Events',
  Dining = 'Dining',
  Services = 'Services',
  Other = 'Other',
}
