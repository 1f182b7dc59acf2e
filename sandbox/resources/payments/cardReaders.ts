import { get, type Resource } from '@sandbox/resources/Resource';

export const cardReaders: Resource = [
  get('user/billing/get-terminal-token', () => ({ secret: 'connection_token_sandbox' })),
];
