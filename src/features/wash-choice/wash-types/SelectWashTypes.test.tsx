import { ThemeForTests } from '@test/renderWithTheme';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Image } from 'react-native';
import { BrandingContextProvider, selectBranding, type TenantInformation } from '@/core';
import type { WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { EWashTypeImageType, getWashTypeImageUrl } from './getWashTypeImageUrl';
import { SelectWashTypes } from './SelectWashTypes';

const user = userEvent.setup();
const { END_USER, ATTENDANT_MODE, WASH_WALLET } = EWashTypeImageType;

const washType = (id: number, more: Partial<WashTypeWithAddOns> = {}) =>
  ({ id, name: `Wash ${id}`, price__c: 9.5, ...more }) as WashTypeWithAddOns;

function open(
  washTypes: WashTypeWithAddOns[],
  props: Partial<ComponentProps<typeof SelectWashTypes>> = {},
  generalInformation: Partial<TenantInformation> = {},
) {
  const element = (
    <SelectWashTypes
      washTypeCards={washTypes.map(wash => ({ washType: wash, disabled: false }))}
      onWashTypePress={jest.fn()}
      imageType={END_USER}
      showWashHeader
      showAttachmentMessage={false}
      {...props}
    />
  );
  render(
    <BrandingContextProvider value={selectBranding({ branding: { generalInformation } }, [], '')}>
      <ThemeForTests>{element}</ThemeForTests>
    </BrandingContextProvider>,
  );
}

test.each<[string, boolean, boolean, number | undefined, string | undefined, boolean]>([
  ['a press on a wash is all', false, false, undefined, undefined, false],
  ['one has to choose', false, true, undefined, 'Continue', false],
  ['one has chosen', false, true, 1, 'Continue', true],
  ['one may skip', true, true, undefined, 'Skip', true],
  ['one has chosen what one could skip', true, true, 1, 'Continue', true],
  ['one may only skip', true, false, undefined, 'Skip', true],
  ['one has chosen, and there is nothing to go on with', true, false, 1, undefined, false],
])('%s', async (_, canSkip, canContinue, selectedWashTypeId, label, isEnabled) => {
  const onSkip = jest.fn();
  const onContinue = jest.fn();
  open([washType(1)], {
    onSkip: canSkip ? onSkip : undefined,
    onContinue: canContinue ? onContinue : undefined,
    selectedWashTypeId,
  });
  const button = screen.queryByRole('button', { name: /Skip|Continue/ });
  expect(button?.props.accessibilityLabel).toBe(label);
  if (button) await user.press(button);
  expect([onSkip.mock.calls.length, onContinue.mock.calls.length]).toEqual([
    Number(isEnabled && label === 'Skip'),
    Number(isEnabled && label === 'Continue'),
  ]);
});

test('a wash is known by its name when its picture does not come', async () => {
  const onWashTypePress = jest.fn();
  const shine = washType(1, { display_name: 'Shine', end_user_image_url: 'https://dunbrisk.test/shine.png' });
  open(
    [shine, washType(2, { display_name: '', price__c: '12.00' as never })],
    { onWashTypePress },
    { display_wash_type_price_overlay__c: true },
  );
  expect(screen.getByText('$9.50')).toBeVisible();
  expect(screen.getByText('Wash 2')).toBeVisible();
  expect(screen.getByRole('button', { name: 'Wash 2, $12.00' })).toBeVisible();

  const [picture] = screen.UNSAFE_getAllByType(Image).filter(({ props }) => props.source?.uri);
  await act(async () => picture && fireEvent(picture, 'error'));
  expect(screen.queryByText('$9.50')).toBeNull();
  await user.press(screen.getByText('Shine'));
  expect(onWashTypePress).toHaveBeenCalledWith(shine);
});

test.each([
  [1, true],
  [2, false],
])('with attachments and %d washes, the reason is given: %p', (count, isShown) => {
  open(
    Array.from({ length: count }, (_, index) => washType(index)),
    { showAttachmentMessage: true },
  );
  expect(screen.queryByText('Why is there only one option available?') !== null).toBe(isShown);
});

const images = { end_user_image_url: 'own', wash_wallet_image_url: 'wallet' };
test.each<[string, Partial<WashTypeWithAddOns>, EWashTypeImageType, string | undefined]>([
  ["the site's", { ...images, washTypePrices: [{ end_user_wash_menu_image: 'site' }] }, END_USER, 'site'],
  ["none where the site's is empty", { ...images, washTypePrices: [{ end_user_wash_menu_image: '' }] }, END_USER, ''],
  ["the wash's own", { ...images, washTypePrices: [{}] }, END_USER, 'own'],
  [
    "the wash's own also for staff",
    { ...images, washTypePrices: [{ end_user_wash_menu_image: 'site' }] },
    ATTENDANT_MODE,
    'own',
  ],
  ["the wallet's", images, WASH_WALLET, 'wallet'],
])('the picture of a wash is %s', (_, details, imageType, image) =>
  expect(getWashTypeImageUrl(washType(1, details), imageType)).toBe(image),
);
