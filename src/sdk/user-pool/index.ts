export {
  NEW_PASSWORD_REQUIRED,
  readEmail,
  type SessionTokens,
  type SignInAnswer,
  type SignInSession,
  UserPool,
  type UserPoolSettings,
} from './UserPool';
