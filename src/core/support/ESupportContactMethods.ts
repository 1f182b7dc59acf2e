/** The ways in which a tenant may offer support. */
export enum ESupportContactMethods {
  Call = 'Call',
  Text = 'Text',
  Email = 'E-mail',
  Zendesk = 'Zendesk',
}
