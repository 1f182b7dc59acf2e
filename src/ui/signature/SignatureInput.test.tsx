import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { errorReports } from '@/sdk/error-reports';
import { SIGNATURE_FOR_TESTS } from '@/sdk/signature/signaturePadForTests';
import { SignatureInput } from './SignatureInput';

jest.mock('@/sdk/signature', () => jest.requireActual('@/sdk/signature/signaturePadForTests'));
jest.spyOn(console, 'error').mockImplementation(() => {});

const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

test('a signature is handed over once', async () => {
  let accept = () => {};
  const onCaptured = jest.fn(() => new Promise<void>(resolve => (accept = resolve)));
  renderWithTheme(<SignatureInput onCaptured={onCaptured} />);

  fireEvent.press(screen.getByText('Confirm'));
  fireEvent.press(screen.getByText('Confirm'));
  expect(screen.getByRole('button', { name: 'Confirm', busy: true, disabled: true })).toBeVisible();

  await act(async () => accept());
  await press('Confirm');
  expect(onCaptured.mock.calls).toEqual([[SIGNATURE_FOR_TESTS]]);
});

test('an empty pad can not be confirmed', async () => {
  renderWithTheme(<SignatureInput onCaptured={() => {}} />);
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled();
  await press('Clear');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
});

test.each([
  ['fails', () => Promise.reject(new Error('Offline')), 1],
  ['is refused', async () => false, 0],
])('a signature whose handing over %s can be given again', async (_, refuse, reports) => {
  jest.clearAllMocks();
  const onCaptured = jest.fn<unknown, []>().mockImplementationOnce(refuse);
  renderWithTheme(<SignatureInput onCaptured={onCaptured} acceptButtonText="Agree" onCancel={() => {}} />);

  await press('Agree');
  expect(errorReports.capture).toHaveBeenCalledTimes(reports);
  await press('Agree');
  await press('Agree');
  expect(onCaptured).toHaveBeenCalledTimes(2);
});
