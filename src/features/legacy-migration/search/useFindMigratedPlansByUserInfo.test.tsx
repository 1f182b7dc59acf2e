import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useFormContext } from 'react-hook-form';
import { Text } from 'react-native';
import { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';
import { UserInfoLookup } from '@/features/legacy-migration/member-lookup/UserInfoLookup';
import { FormComponent } from '@/ui';
import { useFindMigratedPlansByUserInfo } from './useFindMigratedPlansByUserInfo';

const user = userEvent.setup();
const getSearches = () => sandbox.requests.filter(({ path }) => path.endsWith('find-plans-by-user-info'));

function Search() {
  const { setValue } = useFormContext();
  const { plans, hasMinCharacters } = useFindMigratedPlansByUserInfo();
  return (
    <>
      <UserInfoLookup inputName="userInfo" onChange={setValue} />
      {hasMinCharacters && plans?.map(({ plan }) => <Text key={plan.pos_plan_id}>{plan.pos_plan_id}</Text>)}
    </>
  );
}

test('members are looked for by their names from the third letter on, once the typing pauses', async () => {
  render(
    <FormComponent defaultValues={{ type: EMemberLookupType.UserInfo }}>
      <Search />
    </FormComponent>,
    { wrapper: inCustomerApp('attendant') },
  );
  const input = await screen.findByLabelText('Email, Phone No. or Name');
  await user.type(input, 'Ol');
  await new Promise(resolve => setTimeout(resolve, 600));
  expect(getSearches()).toEqual([]);

  await user.type(input, 'ive');
  await screen.findByText('P11');
  expect(screen.queryByText('P21')).toBeNull();
  await waitFor(() => expect(getSearches().map(({ body }) => body)).toEqual([{ userInfo: 'Olive' }]));
});
