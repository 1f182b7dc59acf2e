import type { Call } from '@sandbox/resources/Call';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';
import { findActivity, setStatus } from '@sandbox/washes/washCodes';
import { EErrorId, EKioskValidateCodeResponse, EMobileUserActivityStatusId } from '@/common';

const { AlreadyRedeemed, NotFound, WrongKiosk } = EKioskValidateCodeResponse;
const { Finished, Paid } = EMobileUserActivityStatusId;

/** What hands a code to the machines of a site: its kiosks, its gates and its vacuums. */
export const washDevices: Resource = [
  post('user/iot/send-wash-code-for-reverse-scan', { codeExtId: 'text', kioskId: 'number' }, call => {
    const { data, user, attendantId, body } = call;
    // Staff scan codes whose owners they don't know.
    const activity = data.activities.find(
      ({ code, mobile_user__r__external_id__c: ownerId }) =>
        code.external_id__c === body.codeExtId && (attendantId || ownerId === user.external_id__c),
    );
    const site = data.sites.find(({ kiosks }) => kiosks?.some(({ id }) => id === body.kioskId));

    if (!activity) throw new Refusal(EErrorId.KioskValidationCodeFailed, NotFound);
    if (activity.status_id !== Paid) throw new Refusal(EErrorId.KioskValidationCodeFailed, AlreadyRedeemed);
    if (site?.external_id__c !== activity.dunbrisk_location__r__external_id__c) {
      throw new Refusal(EErrorId.KioskValidationCodeFailed, WrongKiosk);
    }
    setStatus(activity, Finished);
  }),

  post(
    'user/i-wash/send-to-i-wash-and-complete',
    { codeExternalId: 'text', sitecode: 'text', gate: 'number' },
    call => {
      const { sitecode, gate } = call.body;
      const activity = getUnused(call);
      const isTaken = call.data.gates.some(it => it.sitecode === sitecode && it.gate === gate && it.isOpen);
      if (isTaken) setStatus(activity, Finished);
      return { success: isTaken };
    },
  ),

  post('user/i-wash/force-complete-i-wash', { codeExternalId: 'text' }, call => {
    setStatus(getUnused(call), Finished);
    return { success: true };
  }),

  post('user/iot/send-sealevel-pulse', { codeExternalId: 'text', serialNumber: 'text', voltageKey: 'text' }, call => {
    const { serialNumber, voltageKey } = call.body;
    const activity = getUnused(call);
    const device = call.data.edgeDevices.find(({ serial_number }) => serial_number === serialNumber);
    const output = device?.voltageOutputs.find(({ key }) => key === voltageKey);
    found(output, 'NOT_FOUND', `Device "${serialNumber}" has no output "${voltageKey}".`);
    setStatus(activity, Finished);
    return { success: true };
  }),
];

function getUnused({ data, user, attendantId, body }: Call<{ codeExternalId: string }>) {
  const activity = findActivity(data, attendantId ? undefined : user.external_id__c, body.codeExternalId);
  if (activity.status_id !== Paid) throw new Refusal(EErrorId.KioskValidationCodeFailed, AlreadyRedeemed);
  return activity;
}
