import { SessionForTests } from '@test/SessionForTests';
import { sandbox } from '@test/sandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EAttendantPromoCodeApplicationMethodId, ESubscriptionSource } from '@/common';
import { BrandingContextProvider, EAuthPermission, selectBranding, UserImpersonationContextProvider } from '@/core';
import { EmployeeContextProvider, useEmployeeContext } from './EmployeeContext';
import { useEmployeeContextProvider } from './useEmployeeContextProvider';
import { useGetAttendantPromoCodes } from './useGetAttendantPromoCodes';

const {
  DoNotApply,
  ApplyOnlyToNewMemberships,
  ApplyOnlyToMigratingMemberships,
  ApplyToBothNewAndMigratingMemberships,
} = EAttendantPromoCodeApplicationMethodId;
const { New, Legacy } = ESubscriptionSource;

test.each([
  ['to new memberships', ApplyOnlyToNewMemberships, New, true],
  ['to new memberships, not to moved ones', ApplyOnlyToNewMemberships, Legacy, false],
  ['to moved memberships', ApplyOnlyToMigratingMemberships, Legacy, true],
  ['to moved memberships, not to new ones', ApplyOnlyToMigratingMemberships, New, false],
  ['to both', ApplyToBothNewAndMigratingMemberships, Legacy, true],
  ['to none', DoNotApply, New, false],
])("an attendant's own code applies %s", async (_, method, source, applies) => {
  const codes = await getSubscriptionCodes({ method, source, customer: 'user-new' });
  expect(codes).toEqual(applies ? ['ANDY', 'SPRING'] : ['SPRING']);
});

test('it is for customers, not for the attendant', async () => {
  const codes = await getSubscriptionCodes({ method: ApplyToBothNewAndMigratingMemberships, source: New });
  expect(codes).toEqual(['SPRING']);
});

test('customers get no list, and none is asked for', async () => {
  const request = { method: ApplyToBothNewAndMigratingMemberships, source: New, customer: 'user-new' };
  expect(await getSubscriptionCodes({ ...request, userPermissions: [] })).toBeUndefined();
  expect(sandbox.requests.filter(({ path }) => path.startsWith('attendant/'))).toEqual([]);
});

type Sale = {
  method: EAttendantPromoCodeApplicationMethodId;
  source: ESubscriptionSource;
  /** For whom the attendant acts. */
  customer?: string;
  userPermissions?: string[];
};

async function getSubscriptionCodes({ method, source, customer, userPermissions = [EAuthPermission.Attendant] }: Sale) {
  const { branding, attendantMode } = sandbox.data;
  attendantMode.configuration.promo_code_application_methodology = method;
  const impersonation = { canImpersonateUser: true, showImpersonateBar: false, setShowImpersonateBar: () => {} };

  const { result } = renderHook(() => ({ ...useGetAttendantPromoCodes(), ...useEmployeeContext() }), {
    wrapper: ({ children }: PropsWithChildren) => (
      <SessionForTests as="attendant" userPermissions={userPermissions}>
        <BrandingContextProvider value={selectBranding({ branding, attendantMode }, [], 'dunbrisk')}>
          <UserImpersonationContextProvider value={{ ...impersonation, impersonatingUserId: customer }}>
            <EmployeeProvider>{children}</EmployeeProvider>
          </UserImpersonationContextProvider>
        </BrandingContextProvider>
      </SessionForTests>
    ),
  });
  await waitFor(() => expect(result.current.employee).not.toBeNull());
  const codes = await result.current.getSubscriptionPromoCodes({ priceId: 101, source, locationId: 'site-1' });
  return codes?.map(({ code }) => code);
}

function EmployeeProvider({ children }: PropsWithChildren) {
  return (
    <EmployeeContextProvider value={useEmployeeContextProvider('user-attendant')}>{children}</EmployeeContextProvider>
  );
}
