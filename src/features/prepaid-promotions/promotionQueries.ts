import {
  type DynamicQuery,
  type DynamicQueryColumn,
  type DynamicQueryCondition,
  DynamicSql,
  EAccountTypeId,
} from '@/common';

/** The plan promotions that are on sale now, as the details that the shop window shows. */
export function queryPlanPromotions(brandId: number | undefined) {
  return new DynamicSql('prepaidPromotionDetail', details => {
    const now = new Date().toISOString();
    const isForAllBrands = details.eq('brand_id', null);
    return details
      .addJoin('prepaidPlanPromotion', plan =>
        plan
          .setAlias('ppp')
          .setType('INNER')
          .setColumns(['id', 'stripe_interval_id', 'interval_count', 'fixed_price_purchase_amount_in_cents'])
          .addJoin('prepaidPlanPromotionPlans', plans => plans.setAlias('pppp').setColumns(['product_id', 'id'])),
      )
      .addCondition(details.eq('is_deleted', false))
      .addCondition(details.eq('account_type_id', EAccountTypeId.Standard))
      .addCondition(details.lte('effective_from', now))
      .addCondition(details.or([details.gt('effective_to', now), details.eq('effective_to', null)]))
      .addCondition(brandId ? details.or([details.eq('brand_id', brandId), isForAllBrands]) : isForAllBrands)
      .orderBy('ordinal');
  });
}

/** The wash types that are sold at a site. */
export function queryWashTypes(locationId: string): DynamicQuery {
  const washType = 'washTypes';
  const offer = 'washTypes_locationWashTypes';
  return {
    condition: {
      query: {
        alias: washType,
        joins: [
          {
            relation: 'locationWashTypes',
            type: 'INNER',
            condition: {
              operator: 'AND',
              conditions: [
                equal(washType, 'external_id__c', { alias: offer, column: 'wash_type__r__external_id__c' }),
                equal(offer, 'dunbrisk_location__r__external_id__c', locationId),
                equal(offer, 'is_active', true),
                equal(washType, 'is_active', true),
                equal(washType, 'external_id__c', { alias: 'root', column: 'external_id__c' }),
              ],
            },
          },
        ],
      },
    },
    orderBys: [{ column: 'ordinal__c', direction: 'ASC' }],
  };
}

function equal(alias: string, column: string, right: string | boolean | DynamicQueryColumn): DynamicQueryCondition {
  return { left: { alias, column }, operator: 'EQ', right };
}
