import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useMemberContext } from '@/customer/plans/MemberContext';

const start = (as: string) => renderHook(useMemberContext, { wrapper: inCustomerApp(as) }).result;
const asksForTrial = () => sandbox.requests.some(({ path }) => path.endsWith('is-trial'));

test('whoever has a plan is a member, and gets no trial', async () => {
  sandbox.data.offersTrial = true;
  const member = start('member');
  await waitFor(() => expect(member.current).toMatchObject({ billingStatus: 'Regular', memberPriceId: 301 }));
  expect(member.current).toMatchObject({ selectedIsMemberOrTrial: true, accountHasMembership: true, isInTrial: false });
});

test('the trial is for the first wash on a device', async () => {
  sandbox.data.offersTrial = true;
  const newcomer = start('new');
  await waitFor(() =>
    expect(newcomer.current).toMatchObject({ billingStatus: 'Trial', selectedIsMemberOrTrial: true }),
  );
  act(() => newcomer.current.updateIsTrial(false));
  expect(newcomer.current).toMatchObject({ billingStatus: 'None', selectedIsMemberOrTrial: false });
  expect(asksForTrial()).toBe(true);
});
