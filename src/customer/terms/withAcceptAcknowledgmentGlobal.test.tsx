import { inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { EAcknowledgementSignature, EAcknowledgmentKey } from '@/common';
import { withAcceptAcknowledgmentGlobal } from '@/features/terms/withAcceptAcknowledgmentGlobal';
import { SIGNATURE_FOR_TESTS } from '@/sdk/signature/signaturePadForTests';
import { useAcknowledgmentCustomer } from './useAcknowledgmentCustomer';

jest.mock('@/sdk/signature', () => jest.requireActual('@/sdk/signature/signaturePadForTests'));

const user = userEvent.setup();
const { TermsAndConditions, TunnelAttachments } = EAcknowledgmentKey;

function open(key: EAcknowledgmentKey, changes: Partial<(typeof sandbox)['data']['acknowledgments'][number]> = {}) {
  for (const terms of sandbox.data.acknowledgments) Object.assign(terms, { acceptances: [], ...changes });
  const Screen = withAcceptAcknowledgmentGlobal(
    ({ name }: { name: string }) => <Text>Hello {name}</Text>,
    key,
    true,
    useAcknowledgmentCustomer,
  );
  render(<Screen name="Nora" />, { wrapper: inCustomerApp('new') });
}

test('a screen opens once its terms are signed, for the device that the user is registered on', async () => {
  open(TermsAndConditions, { signature_type: EAcknowledgementSignature.Written });
  await press('Agree');
  expect(await screen.findByText('Hello Nora')).toBeVisible();
  expect(sandbox.requests.find(({ path }) => path.endsWith('create-acknowledgment-acceptance'))?.body).toEqual({
    acknowledgmentKey: TermsAndConditions,
    deviceRegistrationKey: 'device-of-user-new',
    signature: SIGNATURE_FOR_TESTS,
  });
});

test('a signature that was not saved can be given again', async () => {
  open(TermsAndConditions, { signature_type: EAcknowledgementSignature.Written });
  sandbox.failNext('acknowledgments/create-acknowledgment-acceptance', 500);
  await press('Agree');
  expect(await screen.findByText(/try again/)).toBeTruthy();

  await user.press(screen.getByRole('button', { name: 'Agree' }));
  expect(await screen.findByText('Hello Nora')).toBeVisible();
});

test('the terms can be read and accepted in Spanish', async () => {
  open(TermsAndConditions);
  await press('Español');
  expect(screen.getByText(/^Lave a su ritmo/)).toBeVisible();
  await user.press(screen.getByRole('checkbox'));
  await user.press(screen.getByRole('button', { name: 'Si' }));
  expect(await screen.findByText('Hello Nora')).toBeVisible();
});

test('a screen for which the tenant has no terms opens at once', async () => {
  open(TunnelAttachments);
  expect(await screen.findByText('Hello Nora')).toBeVisible();
});
