/** What stands at the sites and takes codes over the network. */

/** The gates that print a QR code instead of reading one. */
export function createGates() {
  return [
    { sitecode: 'DB003', gate: 1, isOpen: true },
    { sitecode: 'DB003', gate: 2, isOpen: false },
  ];
}

/** The boxes that switch vacuums on, each vacuum at one of their outputs. */
export function createEdgeDevices() {
  return [
    edgeDevice(31, 'north', '2026-01-10T08:00:00.000Z', ['1', '2']),
    edgeDevice(32, 'south', '2026-02-20T08:00:00.000Z', ['1', '2', '3']),
  ];
}

function edgeDevice(id: number, key: string, created: string, outputs: string[]) {
  return {
    id,
    location_id: 'site-3',
    active: true,
    created,
    key,
    serial_number: `SL-${key.toUpperCase()}`,
    voltageOutputs: outputs.map(output => ({ key: output })),
  };
}

/** The self-service bays that customers start with their phone. */
export function createBays() {
  return [
    { ...createBay(1, 'Bay 1'), image_url: 'sandbox://images/wash/Bay%201.svg' as string | null },
    createBay(2, 'Bay 2'),
  ];
}

function createBay(id: number, name: string) {
  return {
    id,
    name,
    image_url: null as string | null,
    number_pulses_per_dollar: 40,
    pulse_duration: 100,
    siteId: 'site-6',
    /** What it was given, in dollars. */
    pulsedDollars: 0,
  };
}
