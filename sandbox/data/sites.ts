import { ECodeType, ELaneTypeId, EVacuumMode } from '@/common';
import type { Lane, Site } from '@/features/locations/Site';

export type SandboxSite = Site;

/** The sites of a chain around one city, so that a position in its middle has several of them near. */
export function createSites(): Site[] {
  return [
    site(1, 'Capitol East', '2118 E Washington Ave', '53704', 43.1012, -89.3521, {
      code_type__c: ECodeType.QRCode,
      kiosks: [{ id: 11 }],
      accept_coins: true,
      // The site's earlier point of sale reads the tags on the vehicles.
      legacy_pos_integration_id: 4,
    }),
    site(2, 'Monona Shore', '6402 Monona Dr', '53716', 43.0571, -89.3266, {
      code_type__c: ECodeType.BarCode,
      kiosks: [{ id: 21 }, { id: 22 }],
    }),
    site(3, 'Hilldale', '540 N Midvale Blvd', '53705', 43.0729, -89.4536, {
      code_type__c: ECodeType.ScanCode,
      vacuum_mode: EVacuumMode.ScanQrCode,
      edgeDevices: [{ id: 31 }, { id: 32 }],
    }),
    site(4, 'Fitchburg Commons', '2980 Fish Hatchery Rd', '53711', 43.0231, -89.4241, {
      code_type__c: ECodeType.Text,
      price_group_id__c: 2,
      offers_interior_services: true,
      lanes: [
        ...createLanes(4),
        lane(44, ELaneTypeId.InteriorConveyor, 'Interior Lane 1'),
        lane(45, ELaneTypeId.InteriorConveyor, 'Interior Lane 2'),
      ],
      locationServices: offer(
        'Free Vacuums',
        'Interior Cleaning',
        'Detailing',
        'Mat Cleaner',
        'Dog Wash',
        'Tire Shine',
        'Air',
        'Car Care Shop',
        'Waiting Room',
      ),
    }),
    site(5, 'Sun Prairie', '1240 W Main St', '53590', 43.1794, -89.2381, { price_group_id__c: 2, theme_id: 2 }),
    site(6, 'Verona Road', '4719 Verona Rd', '53711', 43.0338, -89.4652, {
      location_hours__c: null,
      location_specific_url: 'https://dunbrisk.test/verona-road',
    }),
    site(7, 'Middleton Springs', '8310 Greenway Blvd', '53562', 43.0946, -89.5292, { coming_soon__c: true }),
  ];
}

function site(
  id: number,
  name: string,
  street1__c: string,
  zip_code__c: string,
  latitude: number,
  longitude: number,
  more: Partial<Site>,
): Site {
  return {
    id,
    external_id__c: `site-${id}`,
    name,
    internal_name__c: `${String(id).padStart(2, '0')} ${name}`,
    location_code: `DB${String(id).padStart(3, '0')}`,
    street1__c,
    zip_code__c,
    geolocation__latitude__s: latitude,
    geolocation__longitude__s: longitude,
    phone_number__c: `608555020${id}`,
    image_url__c: `sandbox://images/site/${id}.svg`,
    ...standardSite(id),
    ...more,
  };
}

function standardSite(id: number): Omit<Site, 'id' | 'external_id__c' | 'name'> {
  return {
    street2__c: null,
    city__c: 'Madison',
    state__c: 'WI',
    directions__c: null,
    location_hours__c: HOURS,
    location_specific_url: null,
    locationServices: offer('Free Vacuums', 'Mat Cleaner'),
    radius__c: 1000,
    coming_soon__c: false,
    price_group_id__c: 1,
    theme_id: null,
    code_type__c: ECodeType.QRCode,
    code_bucket_id__c: 1,
    fleet_code_bucket_id: 2,
    pos_integration_id: 1,
    legacy_pos_integration_id: null,
    stripe_terminal_id: `tml_sandbox_${id}`,
    vacuum_mode: EVacuumMode.DisplayCode,
    edgeDevices: [],
    kiosks: [],
    lanes: createLanes(id),
    uses_rfid: true,
    accept_cash: true,
    accept_coins: false,
    enable_tipping: true,
    offers_interior_services: false,
    enable_quick_customer_sign_up: true,
    attendant_mode_location_lock_timeout: 60,
    attendant_mode_sales_enabled: true,
    hide_header_wash_redemption_screen: false,
    prevent_wash_redemption_when_closed: false,
    override_enable_usage_history_detail_view: null,
    allow_gift_card_sales: true,
    allow_prepaid_wash_sales: true,
    allow_membership_sales: true,
    allow_migrate_memberships: true,
    allow_refer_a_friend: true,
    allow_retail_wash_sales: true,
    allow_spin_to_win: true,
    allow_physical_wash_book_sales: true,
    allow_members_to_pull_wash_codes_override: null,
    allow_attendant_pos_legacy_plate_override: false,
  };
}

const offer = (...names: string[]) => names.map(value => ({ service: { active: true, value } }));

const createLanes = (siteId: number) => [
  lane(siteId * 10 + 1, ELaneTypeId.Primary, 'Lane 1'),
  lane(siteId * 10 + 2, ELaneTypeId.Primary, 'Lane 2'),
  lane(siteId * 10 + 3, ELaneTypeId.Secondary, 'Finish Lane'),
];

function lane(id: number, lane_type_id: ELaneTypeId, display_name: string): Lane {
  return { id: String(id), active: true, lane_type_id, ordinal: id, display_name };
}

/** By which the site's own machines go. */
export function createHours({ external_id__c: location_id }: Site) {
  const weekday = (day: string) => [
    [`${day}_open_time`, '07:00:00'],
    [`${day}_close_time`, '20:00:00'],
  ];
  return {
    location_id,
    ...Object.fromEntries(['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'].flatMap(weekday)),
    sunday_open_time: '08:00:00',
    sunday_close_time: '18:00:00',
  };
}

const HOURS = '<p>Monday to Saturday: 7:00 am – 8:00 pm</p><p>Sunday: 8:00 am – 6:00 pm</p>';
