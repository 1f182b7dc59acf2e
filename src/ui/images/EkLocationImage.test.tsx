import { renderWithTheme } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import { EkLocationImage } from './EkLocationImage';

test.each([
  [
    'the whole address',
    { street1__c: '1 Main St', city__c: 'Provo', state__c: 'UT', zip_code__c: '84601' },
    '1 Main St, Provo, UT 84601',
  ],
  ['what there is of it', { street1__c: null, city__c: 'Provo', zip_code__c: '84601' }, 'Provo, 84601'],
])('a site shows %s', (_, location, address) => {
  renderWithTheme(<EkLocationImage location={location} />);
  expect(screen.getByText(address)).toBeVisible();
});
