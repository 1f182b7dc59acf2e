import { renderWithTheme, TABLET } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { TenantContextProvider } from '@/core';
import { camerasForTests } from '@/sdk/camera/cameraForTests';
import { FormComponent } from '@/ui/form/FormComponent';
import { ZudFormTextInput } from '@/ui/inputs/ZudFormTextInput';
import { ZudFormScanCodeButton } from './ZudFormScanCodeButton';

jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'));
jest.useFakeTimers();

const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

async function openScanner() {
  fireEvent.press(screen.getByRole('button', { name: 'Scan code' }));
  await wait(0);
  await wait(200);
  await act(async () => camerasForTests.scanner?.onReady());
}

test('each opening of the scanner puts one code into the field, in capitals and checked', async () => {
  const onScan = jest.fn();
  renderWithTheme(
    <TenantContextProvider value={{ tenantKey: 'DUNBRISK' }}>
      <FormComponent>
        <ZudFormTextInput name="card" label="Card" rules={{ maxLength: { value: 4, message: 'Too long' } }} />
        <ZudFormScanCodeButton inputName="card" onScan={onScan} />
      </FormComponent>
    </TenantContextProvider>,
    { window: TABLET },
  );
  expect(camerasForTests.scanner).toBeUndefined();

  await openScanner();
  await act(async () => {
    const scanner = camerasForTests.scanner;
    scanner?.onScan('ab-12');
    await null;
    scanner?.onScan('ab-13');
  });
  await wait(1000);
  expect(onScan.mock.calls).toEqual([['AB-12']]);
  expect(camerasForTests.scanner).toBeUndefined();
  expect(screen.getByLabelText('Card')).toHaveDisplayValue('AB-12');
  expect(screen.getByText('Too long')).toBeVisible();

  await openScanner();
  await act(async () => camerasForTests.scanner?.onScan('ab'));
  expect(onScan).toHaveBeenLastCalledWith('AB');
});
