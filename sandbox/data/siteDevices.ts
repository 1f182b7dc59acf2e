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
    edgeDevice('north', '2026-01-10T08:00:00.000Z', ['1', '2']),
    edgeDevice('south', '2026-02-20T08:00:00.000Z', ['1', '2', '3']),
  ];
}

function edgeDevice(key: string, created: string, outputs: string[]) {
  return {
    location_id: 'site-3',
    active: true,
    created,
    key,
    serial_number: `SL-${key.toUpperCase()}`,
    voltageOutputs: outputs.map(output => ({ key: output })),
  };
}
