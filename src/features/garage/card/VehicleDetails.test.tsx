import { PHONE, renderWithTheme, TABLET } from '@test/renderWithTheme';
import { screen, userEvent } from '@testing-library/react-native';
import { EBrandingImage } from '@/common';
import { TEST_IDS, type VehicleRecord } from '@/core';
import { EChipType } from '@/features/memberships/EChipType';
import type { VehicleMemberPillData } from '@/features/memberships/useGetVehicleMemberPillDataGlobal';
import type { GarageVehicle } from '@/features/vehicles/GarageVehicle';
import type { VehicleDetailsProps } from './VehicleDetails';
import { VehicleDetailsWithPressable, type VehicleDetailsWithPressableProps } from './VehicleDetailsWithPressable';

// The selected card's background fades in.
beforeEach(() => jest.useFakeTimers());

const IMAGES = {
  [EBrandingImage.DefaultCarSide]: { uri: 'default-side' },
  [EBrandingImage.DefaultCarThreeQuarter]: { uri: 'default-three-quarter' },
};

const FORD = { make: 'Ford', model: 'Focus', sideUrl: 'side', threeQuarterUrl: 'three-quarter' };
const DEFAULT_PICTURES = { sideUrl: 'default-side', threeQuarterUrl: 'default-three-quarter' };

type Appearance = Partial<GarageVehicle>;

function show(
  {
    vehicle = {},
    pill = {},
    ...props
  }: Partial<VehicleDetailsWithPressableProps> & {
    vehicle?: Partial<VehicleRecord>;
    pill?: Partial<VehicleMemberPillData>;
  },
  appearance: Appearance = {},
  window = PHONE,
) {
  const garageVehicle = { id: 1, ...FORD, accountVehicle: { vehicleId: 1, vehicle }, ...appearance } as GarageVehicle;
  const membershipPillData = { chipType: EChipType.Member, ...pill };
  renderWithTheme(
    <VehicleDetailsWithPressable garageVehicle={garageVehicle} membershipPillData={membershipPillData} {...props} />,
    { images: IMAGES as never, window },
  );
}

test.each<[string, Partial<VehicleDetailsProps>, Appearance, [uri: string, scale: number]]>([
  ['shows its side', {}, {}, ['side', 1]],
  ['turns towards the customer when it is selected', { isSelected: true }, {}, ['three-quarter', 1]],
  ['stays as it is without pictures of its own', { isSelected: true }, DEFAULT_PICTURES, ['default-side', 0.7]],
  ['is drawn smaller when its pictures are large', {}, { make: 'SMART', ...DEFAULT_PICTURES }, ['default-side', 0.75]],
  ['can be shown as the screen wants it', { perspective: 'ThreeQuarterFull' }, {}, ['three-quarter', 1]],
])('a vehicle %s', (_, props, appearance, [uri, scale]) => {
  show(props, appearance);
  expect(screen.getByTestId(TEST_IDS.VehiclePhoto_Image)).toHaveProp('source', { uri });
  expect(screen.getByTestId(TEST_IDS.VehiclePhoto_Image)).toHaveStyle({ transform: [{ translateX: 20 }, { scale }] });
});

test('a tablet has room for larger pictures', () => {
  show({}, {}, TABLET);
  expect(screen.getByTestId(TEST_IDS.VehiclePhoto_Image)).toHaveStyle({
    transform: [{ translateX: 100 }, { scale: 1 }],
  });
});

test('a card tells the vehicle, its plan, and the dates of the membership', () => {
  const plate = { license_plate_state: 'WI', license_plate_number: 'WSH123' };
  const memberSince = new Date(2024, 2, 7);
  show({
    vehicle: { ...plate, model_label_override: 'Old Faithful' },
    pill: {
      accountMembershipType: 'Gloss',
      memberSince,
      vehicleAddedStatus: { statusPrefix: 'Added on', statusDate: '1/1/2024' },
      accountMembershipActivityStatus: { statusPrefix: 'Renews on', statusDate: '4/1/2024' },
    },
  });
  for (const text of ['Gloss', 'Ford', 'Old Faithful', 'WI WSH123', 'Renews on 4/1/2024']) {
    expect(screen.getByText(text)).toBeVisible();
  }
  expect(screen.getByText(`Member since ${memberSince.toLocaleDateString()}`)).toBeVisible();
  expect(screen.queryByText(/Added on|Focus/)).toBeNull();
});

test('the card of someone without a membership tells since when the vehicle is there, and an empty name is none', () => {
  const vehicleAddedStatus = { statusPrefix: 'Added on', statusDate: '1/1/2024' };
  show({ vehicle: { model_label_override: '' }, pill: { vehicleAddedStatus } });
  expect(screen.getByText('Added on 1/1/2024')).toBeVisible();
  expect(screen.getByText('Focus')).toBeVisible();
});

test('what a press does is told only where there is one', async () => {
  const onPress = jest.fn();
  show({ onPress, actionText: 'Swap' });
  expect(screen.getByText('Swap')).toBeVisible();
  await userEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);

  show({ actionText: 'Swap' });
  expect(screen.queryByText('Swap')).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
});
