import { get, type Resource } from '@sandbox/resources/Resource';

export const picklists: Resource = [
  get('public/picklist/get-how-did-find-options', () => [
    { id: 1, value: 'Drove by' },
    { id: 2, value: 'A friend' },
    { id: 3, value: 'Online' },
  ]),
];
