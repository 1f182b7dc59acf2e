import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

test.each([
  ['way of charging an account', { account_approach__c: 'ChargePerMoon' }],
  ['type of account', { account_type__c: 'Guild' }],
])('a %s that is newer than this build keeps nobody out', async (_, news) => {
  for (const account of sandbox.data.accounts) Object.assign(account, news);
  render(<Text>Here</Text>, { wrapper: inCustomerApp() });
  expect(await screen.findByText('Here')).toBeOnTheScreen();
});
