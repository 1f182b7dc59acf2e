import { saveCard } from '@sandbox/billing/cards';
import type { SandboxData } from '@sandbox/data/createData';
import { found } from '@sandbox/resources/Refusal';
import { post, type Resource } from '@sandbox/resources/Resource';

/** What members of the earlier point-of-sale system need to go on here. */
export const planClaims: Resource = [
  post('user/migrate-stripe-customer/migrate', { posPlanImportId: 'number' }, ({ data, user, body }) => {
    findImport(data, body.posPlanImportId);
    const userId = user.external_id__c;
    user.stripe_customer_id ??= `cus_${userId}`;
    if (!data.cards.some(card => card.userId === userId))
      saveCard(data, userId, { brand: 'mastercard', last4: '5100' });
  }),

  post('attendant/pos-migration/set-rfid', { posPlanImportedId: 'number', rfid: 'text' }, ({ data, body }) => {
    findImport(data, body.posPlanImportedId).rfid = body.rfid;
  }),

  post('user/pos-migration/resolve-migration-tax-location', { posPlanImportedId: 'number' }, ({ data, body }) => {
    findImport(data, body.posPlanImportedId);
    return { migrationLocationExternalId: data.sites[0]?.external_id__c };
  }),

  post(
    'user/migration-assistance-needed/update-log-user-info',
    {
      'locationId?': 'text',
      'licensePlateState?': 'text',
      'licensePlateNumber?': 'text',
      'rfid?': 'text',
      name: 'text',
      email: 'text',
      phoneNumber: 'text',
    },
    () => undefined,
  ),
];

function findImport({ posCustomers }: SandboxData, id: number) {
  const plan = posCustomers.flatMap(({ posPlans }) => posPlans).find(imported => imported.id === id);
  return found(plan, 'NOT_FOUND', `There is no imported plan ${id}.`);
}
