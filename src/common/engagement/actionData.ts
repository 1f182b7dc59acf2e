/** The keys of the record that describes one step of an automated sequence. */
export enum EActionDataKey {
  Type = 'Type',
  Inputs = 'Inputs',
  Configuration = 'Configuration',
}

export enum EActionDataTypeValue {
  EVALUATION = 'EVALUATION',
  ACTION = 'ACTION',
  WAIT = 'WAIT',
  STOP = 'STOP',
}

export enum EActionDataConfigurationKey {
  NAME = 'Name',
  OUTPUT = 'Output',
}

export enum EActionDataInputsKey {
  KEY = 'Key',
  VALUE = 'Value',
  CONFIGURATION = 'Configuration',
}

/** What a step can do. */
export enum EActionDataConfigurationActionValue {
  ADD_CREDITS = 'Add_Credits',
  ADD_LOYALTY_POINTS = 'Add_Loyalty_Points',
  LOG_EVENT = 'Log_Event',
  REDUCE_LOYALTY_POINTS = 'Reduce_Loyalty_Points',
  REMOVE_DISCOUNT = 'Remove_Discount',
  SEND_EMAIL = 'Send_Email',
  SEND_HTTP = 'Send_Http',
  SEND_MESSAGE = 'Send_Message',
  TRY_ADD_DISCOUNT = 'Try_Add_Discount',
}

/** What a step can look at. */
export enum EActionDataConfigurationEvaluationValue {
  ACCOUNT_TYPE = 'Account_Type',
  DEAL_ID = 'Deal_Id',
  DEAL_ID_VERSION_2 = 'Deal_Id_Version_2',
  EVENT_COUNT = 'Event_Count',
  HAS_DISCOUNT = 'Has_Discount',
  KRS_CARD_NUMBER = 'Krs_CardNumber',
  LATEST_WASH_ACTIVITY = 'Latest_Wash_Activity',
  LOYALTY_BALANCE = 'Loyalty_Balance',
  MATH_CHECK = 'Math_Check',
  PLAN_WAS_MIGRATED = 'Plan_Was_Migrated',
  PREPAID_WASHES_REDEEMED = 'Prepaid_Washes_Redeemed',
  PREPAID_WASH_PURCHASE_EXPIRATION = 'Prepaid_Wash_Purchase_Expiration',
  RECIPIENT_WASHES_AVAILABLE = 'Recipient_Washes_Available',
  REMOTE_WASH_AVAILABLE = 'Remote_Wash_Available',
  REMOTE_WASH_EXPIRATION = 'Remote_Wash_Expiration',
  STORED_WASH_AVAILABLE = 'Stored_Wash_Available',
  STORED_WASH_EXPIRATION = 'Stored_Wash_Expiration',
  STORED_WASH_TYPE = 'Stored_Wash_Type',
  SUBSCRIPTION_CANCELLATION_REASON = 'Subscription_Cancellation_Reason',
  SUBSCRIPTION_CREATED_IN_ATTENDANT_MODE = 'Subscription_Created_In_Attendant_Mode',
  SUBSCRIPTION_HAS_AUTO_CANCELED = 'Subscription_Has_Auto_Canceled',
  SUBSCRIPTION_IS_PAUSED = 'Subscription_Is_Paused',
  SUBSCRIPTION_PAUSED_CHANGED = 'Subscription_Paused_Changed',
  SUBSCRIPTION_PERIOD_END = 'Subscription_Period_End',
  SUBSCRIPTION_PLAN_EVALUATION = 'Subscription_Plan_Evaluation',
  SUBSCRIPTION_PRICE_EVALUATION = 'Subscription_Price_Evaluation',
  SUBSCRIPTION_SIGNUP_LOCATION = 'Subscription_Signup_Location',
  SUBSCRIPTION_STATUS_CHANGED = 'Subscription_Status_Changed',
  SUBSCRIPTION_TERM_EVALUATION = 'Subscription_Term_Evaluation',
  SUBSCRIPTION_WILL_AUTO_CANCEL_CHANGED = 'Subscription_Will_Auto_Cancel_Changed',
  SUBSCRIPTION_WILL_AUTO_CANCEL = 'Subscription_Will_Auto_Cancel',
  SUBSCRIPTION_WILL_CANCEL_AT_PERIOD_END_CHANGED = 'Subscription_Will_Cancel_At_Period_End_Changed',
  SUBSCRIPTION_WILL_CANCEL_AT_PERIOD_END = 'Subscription_Will_Cancel_At_Period_End',
  SURVEY_QUESTION = 'Survey_Question',
  SURVEY_RESPONSE = 'Survey_Response',
  UNREDEEMED_WASHES = 'Unredeemed_Washes',
  USER_DEVICE_REGISTERED = 'User_Device_Registered',
  USER_HAS_ACTIVE_SUBSCRIPTION = 'User_Has_Active_Subscription',
  USER = 'User',
  USER_ID = 'User_Id',
  USER_IS_MEMBER = 'User_Is_Member',
  USER_IS_PRIMARY_ACCOUNT_HOLDER = 'User_Is_Primary_Account_Holder',
  VEHICLE_HAS_RFID = 'Vehicle_Has_Rfid',
  VEHICLE_ID = 'Vehicle_Id',
  WASH = 'Wash',
}
