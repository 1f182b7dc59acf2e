export enum EIntegrationKeys {
  KRS = 'KRS',
  ICS = 'ICS',
  vOvev = 'I_WASH',
  DRB = 'DRB',
  Droptop = 'DROPTOP',
  Sonnys = 'SONNYS',
  Webhook = 'WEBHOOK',
  /** The platform's own point of sale. */
  ZUD = 'ZUD',
  Zendesk = 'ZENDESK',
  Worldnet = 'WORLDNET',
  WorldGiftCard = 'WORLD_GIFT_CARD',
  AAA = 'AAA',
  Paycom = 'PAYCOM',
  Paylocity = 'PAYLOCITY',
  Micrologic = 'MICROLOGIC',
  RealTimeOffer = 'REAL_TIME_OFFER',
}
