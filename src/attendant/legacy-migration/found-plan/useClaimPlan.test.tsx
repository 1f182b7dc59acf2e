import { posPlan } from '@sandbox/data/posCustomers';
import { inAttendantApp } from '@test/inAttendantApp';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { EFindPlanResultStatus } from '@/common';
import { useMigrationContext } from '@/features/legacy-migration/MigrationContext';
import type { FoundPosPlan } from '@/features/legacy-migration/PosPlan';
import { useProductsContext } from '@/features/products/ProductsContext';
import { useClaimPlan } from './useClaimPlan';

const find = (id: number, name: string, phone: string | null): FoundPosPlan => {
  const [plan, other] = [posPlan(id, `OLD${id}`), posPlan(id + 1, `OLD${id + 1}`)];
  return { status: EFindPlanResultStatus.Success, plan, customer: { name, phone, posPlans: [plan, other] } };
};
const OLIVE = find(11, 'Olive', '6085550210');
const OTTO = find(21, 'Otto', null);
const FORM = {
  licensePlateNumber: '',
  licensePlateState: '',
  isTempTag: false,
  rfidOnlyMigration: false,
  rfidNumber: '',
};

test('what staff correct stays with its customer, and nothing of whoever was taken for them', async () => {
  const { result, rerender } = renderHook(
    ({ plan }: { plan: FoundPosPlan['plan'] }) => ({
      claim: useClaimPlan(plan),
      ...useMigrationContext(),
      ...useAttendantWizardContext(),
      ...useProductsContext(),
    }),
    { wrapper: inAttendantApp('attendant', { serving: 'user-guest' }), initialProps: { plan: OLIVE.plan } },
  );
  await waitFor(() => expect(result.current?.findPriceById(101)).toBeDefined());
  const claim = async (found: FoundPosPlan, plan = found.plan) => {
    act(() => result.current.setMigratedPlanData(found));
    rerender({ plan });
    await act(async () => result.current.claim.run(FORM));
    return result.current.customerInfo;
  };

  expect(await claim(OLIVE)).toMatchObject({ name: 'Olive', phoneNumber: '608-555-0210' });
  act(() => result.current.mergeCustomerInfo({ phoneNumber: '608-555-0999' }));
  expect(await claim(OLIVE, OLIVE.customer?.posPlans?.[1])).toMatchObject({ phoneNumber: '608-555-0999' });
  expect(await claim(OTTO)).toEqual({ name: 'Otto', phoneNumber: undefined, email: undefined });
});
