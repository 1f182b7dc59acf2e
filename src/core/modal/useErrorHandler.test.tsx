import { renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import { HttpError } from '@/core/requests/HttpError';
import { errorReports } from '@/sdk/error-reports';
import { ModalContext } from './ModalContext';
import { useErrorHandler } from './useErrorHandler';
import { useModal } from './useModal';

test.each([
  ['an error in its own words', new Error('declined'), undefined, 'declined'],
  ['an error in better words', new Error('E42'), 'Please try another card.', 'Please try another card.'],
  ['a text, which people are not meant to read', 'E42', undefined, undefined],
  ['a refusal that names an address', new HttpError('https://api.test/user', 500), undefined, undefined],
])('%s is reported and shown', (_, error, customMessage, shown) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const showError = jest.fn();
  const wrapper = ({ children }: PropsWithChildren) => (
    <ModalContext value={{ ...use(ModalContext), showError }}>{children}</ModalContext>
  );
  renderHook(useErrorHandler, { wrapper }).result.current(error, customMessage);

  expect(showError.mock.calls).toEqual([[shown]]);
  expect(errorReports.capture).toHaveBeenLastCalledWith(
    expect.objectContaining({ extra: customMessage && { customMessage } }),
  );
});

test('a modal asked for outside the provider is a mistake of the caller', () => {
  expect(() => renderHook(useModal).result.current.close()).toThrow('Context provider (Modal) could not be found.');
});
