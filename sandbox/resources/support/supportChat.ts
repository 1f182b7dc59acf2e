import { post, type Resource } from '@sandbox/resources/Resource';

export const supportChat: Resource = [
  // The chat itself is another company's. There is nothing to note here.
  post('attendant/intercom/associate-intercom-user-with-company', {}, () => undefined),
];
