import { post, type Resource } from '@sandbox/resources/Resource';

const REQUEST = { acknowledgmentKey: 'text', 'deviceRegistrationKey?': 'text' } as const;

export const acknowledgments: Resource = [
  post('user/acknowledgments/get-acknowledgment-acceptance', REQUEST, ({ data, body, user }) =>
    describe(data.acknowledgments, body.acknowledgmentKey, user.external_id__c),
  ),

  post(
    'user/acknowledgments/create-acknowledgment-acceptance',
    { ...REQUEST, 'signature?': 'text' },
    ({ data, body, user }) => {
      data.acknowledgments
        .find(({ key }) => key === body.acknowledgmentKey)
        ?.acceptances.unshift({ userId: user.external_id__c, createddate: new Date().toISOString() });
      return describe(data.acknowledgments, body.acknowledgmentKey, user.external_id__c);
    },
  ),
];

type Acknowledgment = { key: string; acceptances: { userId: string; createddate: string }[] };

/** With the user's own acceptances, the latest first. */
function describe(acknowledgments: Acknowledgment[], wanted: string, user: string) {
  const acknowledgment = acknowledgments.find(({ key }) => key === wanted);
  if (!acknowledgment) return undefined;

  const { key: _, acceptances, ...record } = acknowledgment;
  const acknowledgmentAcceptances = acceptances
    .filter(({ userId }) => userId === user)
    .map(({ createddate }) => ({ createddate }));
  return { ...record, acknowledgmentAcceptances };
}
