import { EAuthScreen } from './EAuthScreen';
import { selectAuthScreen } from './selectAuthScreen';

const NOBODY = { email: 'a@wash.test', hasUserId: false, hasAuthId: false, hasPassword: false };
const KNOWN = { ...NOBODY, hasUserId: true };
const MEMBER = { ...KNOWN, hasAuthId: true, hasPassword: true };

const { AttendantPinLogin, ChangeEmail, NewUser, ReturningUser, UserNeedsAuth } = EAuthScreen;

test.each([
  ['whom the platform knows, by their phone', KNOWN, { phoneNumber: '6085550177' }, ChangeEmail],
  ['whom the platform knows', KNOWN, {}, UserNeedsAuth],
  ['whom nobody knows', NOBODY, { phoneNumber: '6085550177' }, NewUser],
  ['who signed up without finishing', { ...NOBODY, hasAuthId: true }, {}, ReturningUser],
  ['who is a member', MEMBER, { phoneNumber: '6085550122' }, ReturningUser],
  ['while a PIN is being typed', MEMBER, { authScreen: AttendantPinLogin }, AttendantPinLogin],
])('someone found %s', (_, user, flow, screen) => expect(selectAuthScreen(user, flow)).toBe(screen));
