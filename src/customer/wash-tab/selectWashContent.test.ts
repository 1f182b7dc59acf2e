import { EBillingStatus } from '@/features/accounts/EBillingStatus';
import { selectWashContent, type WashContent } from './selectWashContent';

/** Holds an account without a plan. */
const nobody = {
  isGuestMode: false,
  isUserImpersonateMode: false,
  payPerWash: false,
  hasWalletWashesAvailable: false,
  isEmployee: false,
  isActiveEmployee: false,
  selectedIsMemberOrTrial: false,
  billingStatus: EBillingStatus.None,
  isFleetOrFleetPayPerWash: false,
  hasActiveSubscription: false,
  isPrimaryAccountHolder: true,
};
const member = { selectedIsMemberOrTrial: true, hasActiveSubscription: true, billingStatus: EBillingStatus.Regular };
const overdue = { ...member, billingStatus: EBillingStatus.Overdue };
const fleet = { isFleetOrFleetPayPerWash: true };

test.each<[string, Partial<typeof nobody>, WashContent]>([
  ['the holder of an account without a plan can join', {}, 'noSubscription'],
  ['others on the account pay by the wash', { isPrimaryAccountHolder: false }, 'findLocation'],
  ['staff who act for the holder sell a wash', { isUserImpersonateMode: true }, 'findLocation'],
  ['a member gets a wash', member, 'findLocation'],
  ['a member pays first what is overdue', overdue, 'overduePayment'],
  ['washes in the wallet are paid, whatever is overdue', { ...overdue, hasWalletWashesAvailable: true }, 'wallet'],
  [
    'who wants a single wash gets one',
    { ...overdue, hasWalletWashesAvailable: true, payPerWash: true },
    'findLocation',
  ],
  ['a guest gets a wash', { ...overdue, hasWalletWashesAvailable: true, isGuestMode: true }, 'findLocation'],
  ['an employee without a record is told', { ...member, isEmployee: true }, 'inactiveEmployee'],
  ['an active employee gets a wash', { isEmployee: true, isActiveEmployee: true }, 'findLocation'],
  ['a fleet without a plan is told', fleet, 'inactiveMembership'],
  ['a fleet pays first what is overdue', { ...fleet, ...overdue, selectedIsMemberOrTrial: false }, 'overduePayment'],
  ['a fleet gets a wash', { ...fleet, ...member, selectedIsMemberOrTrial: false }, 'findLocation'],
])('%s', (_, customer, content) => expect(selectWashContent({ ...nobody, ...customer })).toBe(content));
