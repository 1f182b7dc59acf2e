import { inCustomerApp } from '@test/inCustomerApp';
import { placePhone } from '@test/phoneLocation';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen } from '@testing-library/react-native';
import { EIntegrationStrategy } from '@/common';
import { IntegrationVehicleCard } from './IntegrationVehicleCard';

const CAPITOL_EAST = { latitude: 43.1012, longitude: -89.3521 };
const SAVED = '12345+678901';
const OTHER = '12345+999999';

interface Situation {
  usesTags?: boolean;
  /** The tag that the platform has. */
  rfid?: string;
  /** What the site's own system knows. */
  known?: { rfid?: string; error?: string };
  strategy?: EIntegrationStrategy;
  actingFor?: string;
}

function open({ usesTags = true, rfid, known, strategy, actingFor }: Situation) {
  placePhone(CAPITOL_EAST);
  const { sites, accounts, integrations, integrationVehicles } = sandbox.data;
  const [site] = sites;
  const vehicle = accounts.flatMap(({ vehicles }) => vehicles).find(({ vehicleId }) => vehicleId === 201);
  Object.assign(site as object, { uses_rfid: usesTags });
  Object.assign(vehicle as object, { rfid: rfid ?? null, rfid_integration_id: 4 });
  Object.assign(integrations.find(({ id }) => id === 4) as object, { strategy });
  if (known) integrationVehicles.push({ id: 1, vehicleId: 201, integration_id: 4, rfid: null, error: null, ...known });

  const record = { id: 201, license_plate_state: 'WI', license_plate_number: 'MBR201' };
  render(<IntegrationVehicleCard vehicle={record as never} navToCaptureRFID={() => {}} />, {
    wrapper: inCustomerApp(actingFor ? 'attendant' : 'member', { actingFor }),
  });
}

const icon = (name: string) => screen.queryByRole('image', { name });

test.each<[string, Situation, string, icon: string | undefined]>([
  ['no tag', {}, 'None Assigned', undefined],
  ['a tag that the site knows', { rfid: SAVED, known: { rfid: SAVED } }, SAVED, 'Up to date'],
  ['a tag on its way to the site', { rfid: SAVED, known: { rfid: OTHER } }, SAVED, 'In progress'],
  [
    'a tag where staff tell the site',
    { rfid: SAVED, known: { rfid: SAVED }, strategy: EIntegrationStrategy.ManuallyHandledInPos },
    SAVED,
    undefined,
  ],
  ['a plate, at a site without tags', { usesTags: false, known: {} }, 'WI MBR201', 'Up to date'],
])('a vehicle has %s', async (_, situation, text, status) => {
  open(situation);
  expect(await screen.findByText(text)).toBeVisible();
  for (const name of ['Up to date', 'In progress']) expect(Boolean(icon(name))).toBe(name === status);
  expect(screen.queryByRole('button', { name: /Assign|Change/ })).toBeNull();
});

test('only staff who act for the customer assign a tag', async () => {
  open({ actingFor: 'user-member' });
  expect(await screen.findByRole('button', { name: 'Assign' })).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Information' })).toBeNull();
});

test('what went wrong at the site can be read', async () => {
  open({ known: { error: 'Duplicate plate in lane 2' } });
  await press('View Error');
  expect(await screen.findByText('Duplicate plate in lane 2')).toBeVisible();
  expect(screen.getByText('Please contact the customer support team!.')).toBeVisible();
});
