import { pressBeside } from '@test/press';
import { renderWithTheme, TABLET } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { ValidPromoCode } from './PromoCodeValidModal';
import { usePromoCodeModals } from './usePromoCodeModals';

const CODE: ValidPromoCode = {
  code: 'FREEWASH',
  discount: 'Free',
  validFor: [
    { washTypeId: 1, name: 'Exterior' },
    { washTypeId: 2, name: 'Premium' },
  ],
  redemptionType: 'WASH_TYPE',
  expiration: '2025-03-05',
  currentLocationName: 'Lakeside',
  onContinue: () => {},
  onCancel: () => {},
};

test.each([
  ['for some wash types', {}, ['Exterior, Premium', 'Wash Type', 'March 5, 2025']],
  [
    'for a whole purchase',
    { validFor: [], redemptionType: 'INVOICE', expiration: null },
    ['—', 'Retail Invoice', 'No expiration'],
  ],
  ['with an expiration that is no date', { expiration: 'soon' }, ['No expiration']],
] as const)('a valid code %s', (_, code, texts) => {
  scan(modals => modals.showValidModal({ ...CODE, ...code } as ValidPromoCode));
  for (const text of texts) expect(screen.getByText(text)).toBeVisible();
});

test('a button closes its modal first, so that its handler may show the next one', () => {
  scan(modals =>
    modals.showInvalidModal({
      message: 'Expired.',
      onTryAnother: () => modals.showIneligibleWashTypeModal({ onGoBack: () => {}, onContinueAtFullPrice: () => {} }),
      onCancel: () => {},
    }),
  );
  fireEvent.press(screen.getByText('Try Another Code'));
  expect(screen.queryByText('Expired.')).toBeNull();
  expect(screen.getByText("This wash type isn't eligible for this promo code.")).toBeVisible();
});

test('a modal that is dismissed calls no handler', () => {
  const [onContinue, onCancel] = [jest.fn(), jest.fn()];
  scan(modals => modals.showValidModal({ ...CODE, onContinue, onCancel }));

  pressBeside();
  expect(screen.queryByText('Valid Promo Code')).toBeNull();
  expect(onContinue).not.toHaveBeenCalled();
  expect(onCancel).not.toHaveBeenCalled();
});

type OnScan = (modals: ReturnType<typeof usePromoCodeModals>) => void;

function scan(onScan: OnScan) {
  renderWithTheme(<Scanner onScan={onScan} />, { window: TABLET });
  fireEvent.press(screen.getByText('Scan'));
}

function Scanner({ onScan }: { onScan: OnScan }) {
  const modals = usePromoCodeModals();
  return (
    <>
      <Text onPress={() => onScan(modals)}>Scan</Text>
      {modals.promoCodeModals}
    </>
  );
}
