import { SAMPLE_VOIP_PHONE } from '@sandbox/data/people';
import { post, type Resource } from '@sandbox/resources/Resource';

export const phoneChecks: Resource = [
  post('anonymous/twilio-verification/check-line-type', { phoneNumber: 'text' }, ({ body }) => ({
    lineType: body.phoneNumber === SAMPLE_VOIP_PHONE ? 'nonFixedVoip' : 'mobile',
  })),
];
