/** The events that start a customer journey, an automated sequence of steps. */
export enum ECustomerJourneyTrigger {
  SubscriptionCreated = 'SUBSCRIPTION_CREATED',
  SubscriptionChanged = 'SUBSCRIPTION_CHANGED',
  UserCreated = 'USER_CREATED',
  UserUpdated = 'USER_UPDATED',
  FirstLogin = 'FIRST_LOGIN',
  UserAddedToAccount = 'USER_ADDED_TO_ACCOUNT',
  UserRemovedFromAcount = 'USER_REMOVED_FROM_ACCOUNT',
  WashRedeemed = 'WASH_REDEEMED',
  WashReserved = 'WASH_RESERVED',
  PrepaidWashesActivated = 'PREPAID_WASHES_ACTIVATED',
  PrepaidWashesPurchased = 'PREPAID_WASHES_PURCHASED',
  StoredWashAccrued = 'STORED_WASH_ACCRUED',
  SurveyResponse = 'SURVEY_RESPONSE',
  DealRedeemed = 'DEAL_REDEEMED',
}

/** The kinds of step in a journey. */
export enum ECustomerJourneyActionType {
  Wait = 'WAIT',
  SendEmail = 'SEND_EMAIL',
  SendMessage = 'SEND_MESSAGE',
  Condition = 'CONDITION',
  Stop = 'STOP',
  AddLoyaltyPoints = 'ADD_LOYALTY_POINTS',
  AddCredits = 'ADD_CREDITS',
}

/** What tells one run of a journey from another. */
export enum ECustomerJourneyUserFlowIdentifierType {
  SubscriptionId = 'SUBSCRIPTION_ID',
  UserId = 'USER_ID',
  AccountId = 'ACCOUNT_ID',
  VehicleId = 'VEHICLE_ID',
  PhoneNumber = 'PHONE_NUMBER',
}

export enum ECustomerJourneyStatus {
  Pending = 'PENDING',
  Started = 'STARTED',
  Complete = 'COMPLETE',
  Failed = 'FAILED',
}
