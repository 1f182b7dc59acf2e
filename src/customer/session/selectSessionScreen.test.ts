import { selectSessionScreen } from './selectSessionScreen';

const INSIDE = {
  isError: false,
  initialized: true,
  isAppPreview: false,
  isLocked: false,
  loggedIn: true,
  loading: false,
  isImpersonating: false,
  mobileUser: { device_registration_id__c: 'device' },
  deviceIsValid: true,
};
const NO_DEVICE = { mobileUser: { device_registration_id__c: null }, deviceIsValid: undefined };

test.each([
  ['a user on their device', {}, 'app'],
  ['a failure, whatever else holds', { isError: true, initialized: false }, 'failure'],
  ['a start that looks for a stored sign-in', { initialized: false, loggedIn: false }, 'waiting'],
  ['a visitor who looks around', { loggedIn: false, isAppPreview: true }, 'preview'],
  ['a user who was locked out and thus signed out', { loggedIn: false, isLocked: true }, 'locked'],
  ['nobody', { loggedIn: false, loading: true }, 'signIn'],
  ['a user who is being loaded', { loading: true, mobileUser: undefined }, 'waiting'],
  ['an unknown user', { mobileUser: undefined }, 'userInfo'],
  ['a user without any device', NO_DEVICE, 'userInfo'],
  ['a device that is being checked', { deviceIsValid: undefined }, 'waiting'],
  ['a user on another device', { deviceIsValid: false }, 'deviceRegistration'],
  ['a customer for whom staff act', { isImpersonating: true, ...NO_DEVICE }, 'app'],
])('%s', (_, changes, screen) => expect(selectSessionScreen({ ...INSIDE, ...changes })).toBe(screen));
