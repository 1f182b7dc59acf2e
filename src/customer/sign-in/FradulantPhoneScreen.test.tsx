import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { render, screen } from '@testing-library/react-native';
import { FradulantPhoneScreen } from './FradulantPhoneScreen';

test('without a word of the tenant, whoever is locked out reads that they are', async () => {
  const [header] = sandbox.data.branding.configurableTexts;
  Object.assign(header ?? {}, { name: 'LOCKED_ACCOUNT_HEADER', value__c: '' });
  render(<FradulantPhoneScreen goBack={() => {}} />, { wrapper: inCustomerApp() });
  await screen.findByText('Your account is locked');
});
