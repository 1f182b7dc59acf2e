import { render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SecureStoreService } from '@/core';
import { secureStore } from '@/sdk/secure-store';
import { useInitialPageContext } from './InitialPageContext';
import { InitialPageProvider } from './InitialPageProvider';

function Page() {
  return <Text>{useInitialPageContext().initialPage ?? 'none'}</Text>;
}

test('the stored page holds for one start, also after it was deleted', async () => {
  await SecureStoreService.setItemAsync('INITIAL_PAGE', 'Deals');
  render(<Page />, { wrapper: InitialPageProvider });
  expect(screen.toJSON()).toBeNull();
  await waitFor(() => expect(screen.getByText('Deals')).toBeTruthy());

  await SecureStoreService.deleteItemAsync('INITIAL_PAGE');
  screen.rerender(<Page />);
  expect(screen.getByText('Deals')).toBeTruthy();

  screen.unmount();
  render(<Page />, { wrapper: InitialPageProvider });
  await waitFor(() => expect(screen.getByText('none')).toBeTruthy());
});

test('the app starts when the store can be neither read nor cleared', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(secureStore, 'getItem').mockRejectedValueOnce(new Error('No key'));
  jest.spyOn(secureStore, 'deleteItem').mockRejectedValueOnce(new Error('No key'));
  render(<Page />, { wrapper: InitialPageProvider });
  await waitFor(() => expect(screen.getByText('none')).toBeTruthy());
});
