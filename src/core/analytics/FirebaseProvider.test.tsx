import { renderHook } from '@testing-library/react-native';
import { logAnalyticsEvent } from '@/sdk/analytics';
import { errorReports } from '@/sdk/error-reports';
import { EPurchaseType } from './EPurchaseType';
import { useFirebase } from './FirebaseContext';
import { FirebaseProvider } from './FirebaseProvider';

const getFirebase = () => renderHook(useFirebase, { wrapper: FirebaseProvider }).result.current;

test('a purchase is logged in dollars', async () => {
  await getFirebase().logPurchase({ value: 2.5, transactionId: 'in_1', purchaseType: EPurchaseType.CarWash });
  expect(logAnalyticsEvent).toHaveBeenCalledWith('purchase', {
    value: 2.5,
    transaction_id: 'in_1',
    purchase_type: 'Car Wash',
    currency: 'USD',
  });
});

test('a failure to log disturbs nobody', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.mocked(logAnalyticsEvent).mockRejectedValue(new Error('no analytics'));
  await getFirebase().logLogin();
  expect(errorReports.capture).toHaveBeenCalledTimes(1);
});
