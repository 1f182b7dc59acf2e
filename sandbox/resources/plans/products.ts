import { describeMetadata } from '@sandbox/data/products';
import { post, type Resource } from '@sandbox/resources/Resource';

export const products: Resource = [
  post(
    'user/products/get-all-products',
    {
      orderBy: 'anything',
      joins: [
        {
          relation: 'text',
          type: 'text',
          'condition?': 'text',
          'selectColumns?': ['text'],
          'parameters?': { priceGroupId: 'number' },
          'joins?': 'anything',
        },
      ],
    },
    ({ data, body }) => {
      const group = body.joins.find(({ relation }) => relation === 'planPriceGroupImages')?.parameters?.priceGroupId;
      return data.products.map(product => ({
        ...product,
        prices: product.prices.map(price => ({ ...price, metadata: describeMetadata(price) })),
        planPriceGroupImages: product.planPriceGroupImages.filter(({ price_group_id }) => price_group_id === group),
      }));
    },
  ),
];
