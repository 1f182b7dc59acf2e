import { DynamicSql } from './DynamicSql';

test('a query document holds what was configured, at any depth', () => {
  const query = new DynamicSql('users', users =>
    users
      .setColumns(['id', 'name'])
      .addJoin('contact', contact =>
        contact
          .setType('INNER')
          .setAlias('person')
          .addJoin('contactPhoneNumbers', numbers => numbers.addCondition(numbers.eq('is_primary', true))),
      )
      .addCondition(users.in('id', []))
      .addCondition(users.or([users.eq('deleted_at', null), users.gt('deleted_at', '2026-01-01T00:00:00.000Z')]))
      .orderBy('name')
      .setLimit(1),
  );

  expect(query.getName()).toBe('users');
  expect(query.buildQuery()).toStrictEqual({
    columns: ['id', 'name'],
    joins: [
      {
        relation: 'contact',
        type: 'INNER',
        alias: 'person',
        joins: [
          {
            relation: 'contactPhoneNumbers',
            type: 'LEFT',
            condition: {
              left: { alias: 'person_contactPhoneNumbers', column: 'is_primary' },
              operator: 'EQ',
              right: true,
            },
          },
        ],
      },
    ],
    condition: {
      operator: 'AND',
      conditions: [
        { left: { column: 'id' }, operator: 'IN', right: [] },
        {
          operator: 'OR',
          conditions: [
            { left: { column: 'deleted_at' }, operator: 'EQ', right: null },
            { left: { column: 'deleted_at' }, operator: 'GT', right: '2026-01-01T00:00:00.000Z' },
          ],
        },
      ],
    },
    orderBys: [{ column: 'name', direction: 'ASC' }],
    limit: 1,
  });
});

test('a condition names the table that it was added to, however late that gets its alias', () => {
  const query = new DynamicSql('users', users =>
    users
      .addJoin('contact', contact =>
        contact
          .addCondition(contact.or([contact.eq('name', 'Ann'), contact.eq('email', null)]))
          .addJoin('numbers', numbers => numbers.addCondition(numbers.eq('is_primary', true)).setAlias('phone')),
      )
      .setAlias('users'),
  );
  const [contact] = query.buildQuery().joins ?? [];
  expect(contact?.condition).toMatchObject({
    conditions: [{ left: { alias: 'users_contact' } }, { left: { alias: 'users_contact' } }],
  });
  expect(contact?.joins?.[0]?.condition).toMatchObject({ left: { alias: 'phone' } });
});

test('a query with nothing configured is an empty document', () => {
  expect(new DynamicSql('kiosks').buildQuery()).toStrictEqual({});
});

test('a kept query is built afresh for each run, and nothing in it doubles', () => {
  let now = 1;
  const query = new DynamicSql('giftCardPromotion', promotions => {
    promotions.addJoin('location');
    promotions.addCondition(promotions.lte('effective_from', now));
  }).setLimit(1);
  const builtAt = (right: number) => ({
    joins: [{ relation: 'location', type: 'LEFT' }],
    condition: { left: { column: 'effective_from' }, operator: 'LTE', right },
    limit: 1,
  });

  expect(query.buildQuery()).toEqual(builtAt(1));
  now = 2;
  expect(query.buildQuery()).toEqual(builtAt(2));
});

test('a comparison without a value is refused, since it would ask for every row', () => {
  const customer: { id?: string } = {};
  const query = new DynamicSql('users', users => users.addCondition(users.eq('id', customer.id as string)));

  expect(() => query.buildQuery()).toThrow('"id"');
});
