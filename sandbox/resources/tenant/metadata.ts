import { get, post, type Resource } from '@sandbox/resources/Resource';

export const metadata: Resource = [
  get('anonymous/metadata/get-mobile-app', ({ data }) => data.metadata),

  post(
    'anonymous/metadata/log-ota-status',
    { group: 'text', status: 'text', notes: 'text', timestamp: 'text' },
    ({ data, body }) => {
      data.reports.updates.push(body);
    },
  ),
];
