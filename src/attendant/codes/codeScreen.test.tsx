import { CommonActions } from '@react-navigation/native';
import { issueCode } from '@sandbox/washes/washCodes';
import { inAttendantApp } from '@test/inAttendantApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/core';
import { AttendantWizardCodeScreen } from './AttendantWizardCodeScreen';

const issue = (washTypeId: number) =>
  issueCode(sandbox.data, { userId: 'user-member', locationId: 'site-2', washTypeId, isMemberWash: true })?.code;

test('whoever gets a further code is not sent forward again', async () => {
  render(<AttendantWizardCodeScreen />, {
    wrapper: inAttendantApp('attendant', { serving: 'user-member', params: { code: issue(2) } }),
  });
  await press('Okay');
  await waitFor(() => expect(screen.queryByText('Please pull forward.')).toBeNull());

  act(() => navigationRef.dispatch(CommonActions.setParams({ code: issue(3) })));
  expect(await screen.findByText('Gloss')).toBeOnTheScreen();
  expect(screen.queryByText('Please pull forward.')).toBeNull();
});

test('what was bought beside a wash is named with its code', async () => {
  render(<AttendantWizardCodeScreen />, {
    wrapper: inAttendantApp('attendant', {
      serving: 'user-member',
      params: { code: issue(2), services: ['Hand Wax'] },
    }),
  });
  expect(await screen.findByText('Services: Hand Wax')).toBeOnTheScreen();
});
