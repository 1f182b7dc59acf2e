export {
  NEW_PASSWORD_REQUIRED,
  type SessionTokens,
  type SignInAnswer,
  type SignInSession,
  UserPool,
  type UserPoolSettings,
} from './UserPool';
