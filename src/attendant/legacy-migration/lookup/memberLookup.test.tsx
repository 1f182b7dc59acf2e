import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { press } from '@test/press';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AttendantWizardMigrateMemberLookupScreen } from '@/attendant/legacy-migration/AttendantWizardMigrateMemberLookupScreen';

test('a plan is found by its tag, also where the plate of the car was looked for before', async () => {
  render(<AttendantWizardMigrateMemberLookupScreen />, {
    wrapper: inAttendantApp('attendant', { serving: 'user-new', params: { licensePlateNumberValue: 'NEW4321' } }),
  });
  await press('RFID Number');
  // The chip is called so too.
  await waitFor(() => expect(screen.getAllByLabelText('RFID Number')).toHaveLength(2));
  fireEvent.changeText(screen.getAllByLabelText('RFID Number')[1] as never, 'e280117011');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Search' })).toBeEnabled());
  await press('Search');
  await waitFor(() => expect(getRoute()).toMatchObject(['AttendantWizard', { params: { posPlanId: 'P11' } }]));
});
