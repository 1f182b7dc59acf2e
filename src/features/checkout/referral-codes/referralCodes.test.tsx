import { pressText } from '@test/press';
import { ThemeForTests } from '@test/renderWithTheme';
import { sandbox } from '@test/sandbox';
import { UserSessionForTests } from '@test/UserSessionForTests';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { BottomSheetProvider } from '@/ui';
import { AddRemoveReferralCodeButton } from './AddRemoveReferralCodeButton';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@/ui/bottom-sheet/bottomSheetForTests'));

let own: string;
let friends: string;

beforeEach(async () => {
  const codeOf = (id: string) =>
    sandbox.data.users.find(({ external_id__c }) => external_id__c === id)?.referral_code__c ?? '';
  own = codeOf('user-member');
  friends = codeOf('user-family');

  render(
    <ThemeForTests>
      <UserSessionForTests as="member">
        <BottomSheetProvider>
          <SignUp />
        </BottomSheetProvider>
      </UserSessionForTests>
    </ThemeForTests>,
  );
  await pressText('Add referral code');
});

/** A sign-up for a plan that costs five dollars less with a code. */
function SignUp() {
  const [referralCode, setReferralCode] = useState<string>();
  return (
    <AddRemoveReferralCodeButton
      referralCode={referralCode}
      setReferralCode={setReferralCode}
      discount={referralCode ? 500 : 0}
      currentUsersReferralCode={own}
    />
  );
}

async function apply(code: string) {
  fireEvent.changeText(await screen.findByLabelText('Enter Referral Code'), code);
  fireEvent.press(screen.getByRole('button', { name: 'Apply' }));
}

const asked = () => sandbox.requests.filter(({ path }) => path.endsWith('validate-referral-code'));

test("a friend's code, in any letters, lowers the price until it is taken off", async () => {
  await apply(` ${friends.toLowerCase()}`);
  expect(await screen.findByText('($5.00)')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByLabelText('Enter Referral Code')).not.toBeOnTheScreen());

  fireEvent.press(screen.getByRole('button', { name: 'Remove Referral Code' }));
  expect(screen.getByText('Add referral code')).toBeOnTheScreen();
});

test('a refused code can be typed again; nobody refers themselves', async () => {
  await apply('NOBODY');
  expect(await screen.findByText('Invalid Code')).toBeOnTheScreen();
  expect(asked()).toHaveLength(1);

  await apply(own.toLowerCase());
  expect(await screen.findByText('Invalid Code')).toBeOnTheScreen();
  expect(asked()).toHaveLength(1);

  await apply(friends);
  expect(await screen.findByText('($5.00)')).toBeOnTheScreen();
});
