import type { SandboxData } from '@sandbox/data/createData';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';

/** Commands to the machines of a site. The sandbox notes them; a machine that stands nowhere takes none. */
export const maintenance: Resource = [
  ...['restart-kiosk', 'reset-bill-recycler'].map(command =>
    post(`user/kiosk-maintenance/${command}`, { kioskId: 'number' }, ({ data, body: { kioskId } }) => {
      const kiosk = data.kiosks.find(({ id }) => id === kioskId);
      note(data, command, found(kiosk, 'NOT_FOUND', `There is no kiosk ${kioskId}.`).name);
    }),
  ),
  ...['ping-edge-device', 'restart-edge-service', 'reboot-edge-device'].map(command =>
    post(`user/edge-device-maintenance/${command}`, { edgeDeviceId: 'number' }, ({ data, body: { edgeDeviceId } }) => {
      const device = data.edgeDevices.find(({ id }) => id === edgeDeviceId);
      note(data, command, found(device, 'NOT_FOUND', `There is no edge device ${edgeDeviceId}.`).serial_number);
    }),
  ),

  post(
    'attendant/cash-withdrawals/create',
    {
      'amount?': 'text',
      reason_id: 'number',
      'reason_other?': 'text',
      'withdrawn_by_id?': 'text',
      'cash_drawer_id?': 'number',
      'kiosk_id?': 'number',
      withdraw_all: 'flag',
    },
    ({ data, body }) => {
      if (!body.cash_drawer_id && !body.kiosk_id) throw new Refusal('BAD_REQUEST', 'No cash without a machine.', 400);
      data.cashWithdrawals.push(body);
    },
  ),
];

function note(data: SandboxData, command: string, machine: string) {
  data.machineCommands.push(`${command} ${machine}`);
}
