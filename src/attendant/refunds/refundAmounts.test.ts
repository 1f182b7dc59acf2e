import { findAmountProblem, getRefundableCents, isFullRefundForced } from './refundAmounts';

const amounts = (originalTransactionAmount: number, previouslyRefunded = 0, minimumRefundAmount = 0) => ({
  originalTransactionAmount,
  previouslyRefunded,
  minimumRefundAmount,
});

test.each([
  [amounts(50.3, 20.1), 3020],
  [amounts(19.99, 19.99), 0],
  [amounts(10, 12), 0],
])('what is left of %o is %i cents', (given, cents) => expect(getRefundableCents(given)).toBe(cents));

test.each([
  ['nothing', 0, amounts(20), 'Refund amount must be greater than $0.00'],
  ['a cent', 0.01, amounts(20), undefined],
  ['all of what is left', 30.2, amounts(50.3, 20.1), undefined],
  ['a cent more than that', 30.21, amounts(50.3, 20.1), 'Refund amount cannot exceed $30.20'],
  ['all, where nothing less is allowed', 15, amounts(15, 0, 15), undefined],
  ['less than the provider gives back', 5, amounts(5, 0, 15), 'Refund amount must be $15.00'],
])('a refund of %s', (_, dollars, given, problem) => expect(findAmountProblem(dollars, given)).toBe(problem));

test('a payment provider that gives back no part has all of it given back', () => {
  expect([isFullRefundForced(amounts(15, 0, 15)), isFullRefundForced(amounts(15, 0, 0.5))]).toEqual([true, false]);
});
