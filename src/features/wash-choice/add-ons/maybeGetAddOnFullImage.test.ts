import type { AddOn } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { EAddOnPickerImageType, maybeGetAddOnFullImage } from './maybeGetAddOnFullImage';

const { EndUser, AttendantMode } = EAddOnPickerImageType;

const addOn = {
  end_user_add_on_menu_image_url: 'customer',
  addOnPriceGroupImages: [
    {
      price_group_id: 1,
      end_user_add_on_menu_image_url: 'customer-1',
      attendant_mode_add_on_menu_image_url: 'staff-1',
    },
    { price_group_id: 2, end_user_add_on_menu_image_url: '' },
  ],
} as AddOn;

test.each([
  ["the site's", EndUser, 1, 'customer-1'],
  ["the site's, for staff", AttendantMode, 1, 'staff-1'],
  ["the add-on's own where the site's is empty", EndUser, 2, 'customer'],
  ["the add-on's own where no site is known", EndUser, undefined, 'customer'],
  ["never the customers' for staff", AttendantMode, 2, undefined],
])('the picture of an add-on is %s', (_, imageType, priceGroupId, image) =>
  expect(maybeGetAddOnFullImage(addOn, imageType, priceGroupId)).toBe(image),
);
